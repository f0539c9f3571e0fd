import { Component, moveTo, type Node } from '#engine';
import { ScreenHold } from '../ScreenHold.ts';

const REACH = 80;

/** A gleam: the child "fanguang" sweeps across the node, from its upper left to its lower right. */
export class ShanGuan extends Component {
  private readonly screen = new ScreenHold();

  private get spr(): Node | null {
    return this.node.find('fanguang');
  }

  override start(): void {
    this.spr?.setPosition(-REACH, REACH);
  }
  override onDisable(): void {
    this.screen.release();
  }

  /** Sweeps once; nothing can be touched for that half second. */
  startSan(): void {
    const { spr } = this;
    if (spr) this.screen.during(spr.setPosition(-REACH, REACH), moveTo(0.5, REACH, -REACH));
  }
}
