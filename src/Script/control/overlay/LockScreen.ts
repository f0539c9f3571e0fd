import { type Action, Component, call, fadeTo, game, hide, type Node, type TouchEvent, type Vec2, wait } from '#engine';
import { GameEventName } from '../GameEventName.ts';

/** A step of an animation that locks the screen, or unlocks it. */
export const lockScreen = (on: boolean): Action => call(() => game.events.emit(GameEventName.LOCK_SCREEN, on));

const ABOVE_FINGER = 90;

/** Blocks all touches while the screen is locked. A plain switch: one release ends any number of locks. Lives for the whole run. */
export class LockScreen extends Component {
  /** Covers the screen and swallows touches. */
  locknode!: Node;
  /** Shows where a finger came too early: the player must wait. */
  waitSign!: Node;

  override start(): void {
    this.locknode.active = false;
    this.locknode.on('touchend', () => console.log('屏幕点击'));
    this.locknode.on('touchstart', ({ touch }: TouchEvent) => this.askToWait(touch));
    game.events.on(GameEventName.LOCK_SCREEN, this.lock, this);
    game.events.on(GameEventName.TOO_EARLY, this.askToWait, this);
  }

  private lock(on: boolean): void {
    if (on === this.locknode.active) return;
    console.log('锁屏状态：', on);
    this.locknode.active = on;
    this.waitSign.active = false;
  }
  /** Not for a lock that is over at once. */
  private askToWait(point: Vec2): void {
    const { waitSign } = this;
    const { x, y } = this.node.toLocal(point);
    waitSign.stop();
    waitSign.setPosition(x, y + ABOVE_FINGER).opacity = 0;
    waitSign.active = true;
    waitSign.run(wait(0.15), fadeTo(0.1, 255), wait(0.7), fadeTo(0.2, 0), hide());
  }
}
