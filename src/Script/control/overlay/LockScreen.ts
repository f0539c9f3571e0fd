import { Component, game, type Node } from '#engine';
import { GameEventName } from '../GameEventName.ts';

/** Blocks all touches while the screen is locked. A plain switch: one release ends any number of locks. Lives for the whole run. */
export class LockScreen extends Component {
  /** Covers the screen and swallows touches. */
  locknode!: Node;

  override start(): void {
    this.locknode.active = false;
    game.events.on(GameEventName.LOCK_SCREEN, this.lock, this);
  }

  private lock(on: boolean): void {
    if (on === this.locknode.active) return;
    console.log('锁屏状态：', on);
    this.locknode.active = on;
  }
}
