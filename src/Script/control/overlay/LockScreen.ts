import { type Action, Component, call, game, type Node } from '#engine';
import { GameEventName } from '../GameEventName.ts';

/** A step of an animation that locks the screen, or unlocks it. */
export const lockScreen = (on: boolean): Action => call(() => game.events.emit(GameEventName.LOCK_SCREEN, on));

/** Blocks all touches while the screen is locked. A plain switch: one release ends any number of locks. Lives for the whole run. */
export class LockScreen extends Component {
  /** Covers the screen and swallows touches. */
  locknode!: Node;

  override start(): void {
    this.locknode.active = false;
    this.locknode.on('touchend', () => console.log('屏幕点击'));
    game.events.on(GameEventName.LOCK_SCREEN, this.lock, this);
  }

  private lock(on: boolean): void {
    if (on === this.locknode.active) return;
    console.log('锁屏状态：', on);
    this.locknode.active = on;
  }
}
