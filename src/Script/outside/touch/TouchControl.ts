import { call, fadeTo, game, type TouchEvent } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { travelOf } from '#script/view/base/touch/FingerControl.ts';
import { trace } from '#script/view/base/trace.ts';
import { DragControl } from './DragControl.ts';

/** A finger that trembles no more than this still presses. */
const STILL = 10;

declare module '#engine' {
  interface GameEvents {
    [GameEventName.TOUCH_POS_MOVE_MOVE]: [control: TouchControl];
    [GameEventName.TOUCH_POS_MOVE]: [control: TouchControl];
  }
}

/** A thing that follows the finger at once. It tells `TOUCH_POS_MOVE_MOVE` at each step and `TOUCH_POS_MOVE` when let go. */
export class TouchControl extends DragControl {
  /** `hideNode` destroys it, instead of keeping it for later. */
  isClean = true;
  /** Grows when it has been pressed for `btLentiem` seconds. */
  isbtLen = false;
  btLentiem = 1;
  /** Grows and sounds when it is dragged. */
  ismoveScale = false;

  /** This touch has become a long press. */
  longPressed = false;
  private sounded = false;
  private hidden = false;

  override start(): void {
    super.start();
    this.makeHomeAfter(0);
  }

  /** Fades away. */
  hideNode(): void {
    this.node.run(
      fadeTo(0.1, 0),
      call(() => this.vanish()),
    );
  }
  private vanish(): void {
    if (this.isClean) {
      this.freeLock();
      this.hidden = true;
      this.node.destroy();
      return;
    }
    this.goHome();
    this.node.active = false;
  }
  /** Is there again. */
  showNode(): void {
    this.node.active = true;
    this.node.opacity = 255;
  }
  /** Goes home. */
  resetNode(): void {
    this.goHome();
  }

  protected override press({ touch }: TouchEvent): void {
    trace('单击1');
    if (!this.takeLock()) return;
    trace('起始坐标', touch.x, touch.y);
    if (this.isbtLen) this.scheduleOnce(this.longPress, this.btLentiem);
  }
  private longPress(): void {
    this.longPressed = true;
    this.node.scale = 1.3;
    trace('长按');
  }

  protected override move({ touch }: TouchEvent): void {
    if (travelOf(touch) > STILL) this.unschedule(this.longPress);
    if (!this.holdsLock) return;
    if (this.isZindex) this.node.zIndex = 999;
    if (this.ismoveScale) this.lift();
    this.slide(touch, () => game.events.emit(GameEventName.TOUCH_POS_MOVE_MOVE, this));
  }
  private lift(): void {
    this.node.scale = 1.2;
    if (!this.sounded) MySoundMag.instance.playSound('level9/拖动音效', GameResourcesPath.res1);
    this.sounded = true;
  }

  protected release(): void {
    this.node.scale = 1;
    this.sounded = false;
    this.unschedule(this.longPress);
    this.freeLock();
    this.node.zIndex = this.homeZ;
    game.events.emit(GameEventName.TOUCH_POS_MOVE, this);
    if (this.isBackLoacTion && !this.hidden) this.goHome();
    this.longPressed = false;
  }
}
