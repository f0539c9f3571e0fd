import { type ClickHandler, game, type TouchEvent } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { FingerControl, runHandler, travelOf } from '#script/view/base/touch/FingerControl.ts';
import { Pinch } from './Pinch.ts';

/** Below this the finger has tapped. */
const TAP = 50;

declare module '#engine' {
  interface GameEvents {
    [GameEventName.SCALE_ANI_FANGDA]: [control: TouchScaleAni];
  }
}

/** Tells `SCALE_ANI_FANGDA`, once in its life, when two fingers have spread on it. */
export class TouchScaleAni extends FingerControl {
  /** Called on a tap of one finger. */
  handler: ClickHandler | null = null;
  /** They must spread by more than this in one gesture; coming together again takes nothing off. */
  scaleScope = 50;
  /** Changes nothing. */
  touchType = 1;

  private readonly pinch = new Pinch();
  private spread = 0;
  private told = false;

  protected override press({ touch }: TouchEvent): void {
    this.pinch.add(touch);
  }

  protected override move(): void {
    this.spread += Math.max(0, this.pinch.change());
    if (this.told || this.spread <= this.scaleScope) return;
    this.told = true;
    game.events.emit(GameEventName.SCALE_ANI_FANGDA, this);
  }

  protected release({ touch }: TouchEvent): void {
    const tapped = this.pinch.fingers.length === 1 && travelOf(touch) < TAP;
    this.pinch.clear();
    this.spread = 0;
    if (tapped && this.handler) runHandler(this.handler);
  }
}
