import { Component, moveTo, type Node } from '#engine';
import { lock } from '#script/view/base/screenLock.ts';

const REACH = 80;

/** A gleam: the child "fanguang" sweeps across the node, from its upper left to its lower right. */
export class ShanGuan extends Component {
  private get spr(): Node | null {
    return this.node.find('fanguang');
  }

  override start(): void {
    this.spr?.setPosition(-REACH, REACH);
  }

  /** Sweeps once; nothing can be touched for that half second. */
  startSan(): void {
    const { spr } = this;
    if (!spr) return;
    lock(this, 0.5);
    spr.stop();
    spr.setPosition(-REACH, REACH).run(moveTo(0.5, REACH, -REACH));
  }
}
