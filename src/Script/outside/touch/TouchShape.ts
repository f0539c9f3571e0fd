import { backOut, call, game, type Node, sequence, type TouchEvent, to } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import { trace } from '#script/view/base/trace.ts';
import { LockingControl } from './LockingControl.ts';

declare module '#engine' {
  interface GameEvents {
    [GameEventName.LACHANG_SUCCESS]: [];
  }
}

/** Pulled down, it stretches `shape`, which springs back when let go. Far enough, it tells `LACHANG_SUCCESS`. */
export class TouchShape extends LockingControl {
  /** What grows in height. */
  shape!: Node;
  /** The height that is far enough. */
  shapeTagValue = 100;
  /** It stretches while this is on and the code is -1. */
  touchMoveY = true;
  moveYCode = -1;
  /** These change nothing. */
  touchMoveX = true;
  moveXCode = -1;
  /** Bundle and path of what sounds when it has sprung back. */
  soundBoundName = '';
  soundUrl = '';

  private restHeight = 0;

  override start(): void {
    super.start();
    this.restHeight = this.shape.height;
  }

  protected override press({ touch }: TouchEvent): void {
    trace('单击1');
    if (this.takeLock()) trace('起始坐标', touch.x, touch.y);
  }

  protected override move({ touch }: TouchEvent): void {
    if (!this.holdsLock || !this.touchMoveY || this.moveYCode !== -1) return;
    const { shape } = this;
    const { y } = this.stepOf(touch);
    if (y < 0 ? shape.height < this.shapeTagValue : shape.height > this.restHeight) shape.height -= y;
  }

  protected release(): void {
    this.freeLock();
    const sound = (): void => MySoundMag.instance.playSound(this.soundUrl, this.soundBoundName);
    const springBack = sequence(to(0.2, { height: this.restHeight }, backOut), call(sound));
    if (this.shape.height < this.shapeTagValue) {
      lock(this);
      this.shape.run(
        springBack,
        call(() => unlock(this)),
      );
      return;
    }
    game.events.emit(GameEventName.LACHANG_SUCCESS);
    this.shape.run(springBack);
  }
}
