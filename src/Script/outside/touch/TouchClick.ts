import { type ClickHandler, game, type TouchEvent, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { runHandler, travelOf } from '#script/view/base/touch/FingerControl.ts';
import { trace } from '#script/view/base/trace.ts';
import { DragControl } from './DragControl.ts';

/** Beyond this the finger drags. */
const TAP = 50;

declare module '#engine' {
  interface GameEvents {
    [GameEventName.Touch_Click_Move_POS]: [control: TouchClick];
    [GameEventName.Touch_Click_up_POS]: [control: TouchClick];
  }
}

/** A thing to tap or to drag. It tells `Touch_Click_Move_POS` while it is dragged and `Touch_Click_up_POS` after that. */
export class TouchClick extends DragControl {
  /** Called on a tap. */
  handler: ClickHandler | null = null;
  /** Pulses on a tap; with `isScalePar` its parent does. */
  isScale = false;
  isScalePar = false;
  /** Only moves when it has been held for 3 seconds. */
  isbtLen = false;
  /** Changes nothing. */
  isSound = false;

  private paused = false;
  private heldBack = false;
  private dragged = false;
  /** Where the finger was when the node last followed it, or could have. */
  private last: Vec2 = { x: 0, y: 0 };

  override start(): void {
    super.start();
    this.makeHomeAfter(0.1);
  }

  /** Takes no notice of fingers any more. */
  isTouchPuase(): void {
    this.paused = true;
    if (this.holdsLock) this.freeLock();
  }
  /** That place becomes its home. */
  BackLoca(x: number, y: number): void {
    this.home = { x, y };
  }
  /** Goes home, and nobody hears touches on it any more. */
  stopTouch(): void {
    this.freeLock();
    this.offAllTouch();
    this.goHome();
    this.scheduleOnce(() => this.node.resumeTouches(), 0.5);
  }
  /** The same, but it stays at that place. */
  stopTagTouch(x: number, y: number): void {
    this.stopTouch();
    this.isBackLoacTion = false;
    this.node.setPosition(x, y);
  }
  /** Drops all listeners of the node to fingers, those of others too. */
  offAllTouch(): void {
    this.node.off('touchstart').off('touchmove').off('touchend').off('touchcancel');
  }
  hideNode(): void {
    this.node.active = false;
  }

  protected override press({ touch: { x, y } }: TouchEvent): void {
    if (this.paused || !this.takeLock()) return;
    trace('进入');
    this.last = { x, y };
    this.heldBack = this.isbtLen;
    if (this.heldBack) this.scheduleOnce(this.letMove, 3);
  }
  private letMove(): void {
    this.heldBack = false;
  }

  protected override move({ touch }: TouchEvent): void {
    if (this.heldBack || this.paused || !this.holdsLock) return;
    const { x, y } = this.last;
    this.last = { x: touch.x, y: touch.y };
    if (travelOf(touch) <= TAP) return;
    this.dragged = true;
    if (this.isZindex) this.node.zIndex = 99;
    this.slide({ ...touch, dx: touch.x - x, dy: touch.y - y });
    game.events.emit(GameEventName.Touch_Click_Move_POS, this);
  }

  protected release(): void {
    if (this.paused) return;
    const { dragged } = this;
    this.dragged = false;
    this.freeLock();
    if (dragged) this.drop();
    else this.tap();
  }
  private drop(): void {
    game.events.emit(GameEventName.Touch_Click_up_POS, this);
    if (!this.isBackLoacTion) return;
    this.goHome();
    this.node.zIndex = this.homeZ;
  }
  private tap(): void {
    if (!this.handler) return;
    runHandler(this.handler);
    if (this.isScale) this.pulse(0.9, this.isScalePar);
  }
}
