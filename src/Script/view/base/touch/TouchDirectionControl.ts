import { type ClickHandler, fadeTo, game, hide, type Touch, type TouchEvent } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { trace } from '../trace.ts';
import { FingerControl, runHandler, travelOf } from './FingerControl.ts';

/** The way of a swipe. */
export const Direction = { right: 1, left: 2, up: 3, down: 4 } as const;
export type Direction = (typeof Direction)[keyof typeof Direction];

const SAID = { 1: '右滑', 2: '左滑', 3: '上滑', 4: '下滑' };
/** Below this the finger has tapped. */
const TAP = 50;

declare module '#engine' {
  interface GameEvents {
    [GameEventName.TOUCH_DIRECTION]: [control: TouchDirectionControl, direction: Direction];
  }
}

/** A place to swipe or to tap. When the finger is lifted it tells a swipe as `TOUCH_DIRECTION`. */
export class TouchDirectionControl extends FingerControl {
  /** Called on a tap. */
  handler: ClickHandler | null = null;
  /** Beyond this the finger has swiped. */
  moveDis = 300;
  /** Pulses on a tap; with `isScalePar` its parent does. */
  isScale = false;
  isScalePar = false;
  /** Sounds on a tap. */
  isSound = false;

  /** Fades away. */
  hideNode(): void {
    this.node.run(fadeTo(0.1, 0), hide());
  }

  protected release({ touch }: TouchEvent): void {
    const travel = travelOf(touch);
    if (travel > this.moveDis) this.swipe(directionOf(touch));
    else if (travel < TAP) this.tap();
  }
  private swipe(direction: Direction): void {
    trace(SAID[direction]);
    game.events.emit(GameEventName.TOUCH_DIRECTION, this, direction);
  }
  private tap(): void {
    if (!this.handler) return;
    runHandler(this.handler);
    if (this.isScale) this.pulse(1.1, this.isScalePar);
    if (this.isSound) MySoundMag.instance.playSound('sound/bttt', 'Gamebase');
  }
}

function directionOf({ x, y, startX, startY }: Touch): Direction {
  const [dx, dy] = [x - startX, y - startY];
  if (Math.abs(dx) > Math.abs(dy)) return dx > 0 ? Direction.right : Direction.left;
  return dy > 0 ? Direction.up : Direction.down;
}
