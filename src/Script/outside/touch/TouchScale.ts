import { backIn, type ClickHandler, call, game, type Node, scaleTo, type Touch, type TouchEvent } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { lock, unlock } from '#script/view/base/screenLock.ts';
import { FingerControl, runHandler } from '#script/view/base/touch/FingerControl.ts';
import { trace } from '#script/view/base/trace.ts';
import { Pinch } from './Pinch.ts';

/** A finger that has gone no further to the side has tapped, however far up or down. */
const TAP = 20;
/** A zoom that has reached this stays at it; any less springs back. */
const ZOOMED = 3;

declare module '#engine' {
  interface GameEvents {
    [GameEventName.TOUCH_SCALE_Move]: [control: TouchScale];
    [GameEventName.TOUCH_SCALE_UP]: [control: TouchScale];
  }
}

/** One finger drags it, two zoom `scaleTag`. It tells `TOUCH_SCALE_Move` meanwhile and `TOUCH_SCALE_UP` when it rests. */
export class TouchScale extends FingerControl {
  /** What is zoomed. */
  scaleTag!: Node;
  /** Called on a tap; with `clickNode` only on one in that node's box. */
  handler: ClickHandler | null = null;
  clickNode: Node | null = null;
  /** These change nothing. */
  touchType = 1;
  scaleScope = 50;

  private readonly pinch = new Pinch();

  override start(): void {
    super.start();
    this.makeHomeAfter(0.1);
  }

  /** Goes home. */
  isBack(): void {
    this.goHome();
  }

  protected override press({ touch }: TouchEvent): void {
    this.pinch.add(touch);
  }

  protected override move({ touch, touches }: TouchEvent): void {
    if (!this.pinch.fingers.includes(touch)) return;
    const change = this.pinch.change();
    if (change !== 0) {
      trace('距离变化', change);
      this.scaleTag.scale += change / 100;
    }
    if (touches.length === 1) this.follow(touch);
    game.events.emit(GameEventName.TOUCH_SCALE_Move, this);
  }

  /** The first finger that is lifted ends the gesture. */
  protected release({ touch }: TouchEvent): void {
    const { fingers } = this.pinch;
    if (!fingers.includes(touch)) return;
    trace('当前ID', touch.id);
    this.pinch.clear();
    if (fingers.length === 1 && Math.abs(touch.x - touch.startX) <= TAP) this.tap(touch);
    else this.snap();
  }
  private tap(at: Touch): void {
    if (!this.handler) return;
    if (!this.clickNode || GameUtil.pointInPolygon(at, this.clickNode.worldBox())) runHandler(this.handler);
    this.goHome();
    this.rested();
  }
  private snap(): void {
    const scale = this.scaleTag.scale >= ZOOMED ? ZOOMED : 1;
    if (scale === 1) this.goHome();
    lock(this);
    const rested = (): void => {
      unlock(this);
      this.rested();
    };
    this.scaleTag.run(scaleTo(0.1, scale, scale, backIn), call(rested));
  }
  private rested(): void {
    game.events.emit(GameEventName.TOUCH_SCALE_UP, this);
  }
}
