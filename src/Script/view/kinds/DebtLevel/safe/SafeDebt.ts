import { type Node, scaleTo, wait } from '#engine';
import { fadeIn, fadeOut, showNow } from '#script/view/base/moves.ts';
import type { CounterOptions } from '../DebtCounter.ts';
import { DebtLevel } from '../DebtLevel.ts';
import type { Strike } from '../hammer.ts';
import { blend } from '../tools.ts';
import { KeypadSafe } from './locks.ts';

/** A note with a code is twice as large for two seconds. */
export function readNote(note: Node): void {
  note.stop();
  showNow(note);
  note.setScale(2).run(wait(2), scaleTo(0.5, 1));
}

/**
 * Somebody owes money and pleads poverty. The label counts up what is found, and the most lies in his safe, whose code is on
 * a note that only the hammer brings to light.
 */
export class SafeDebt extends DebtLevel {
  override counting: CounterOptions = { counts: 'paid', jumps: false };

  /** Makes note and safe answer taps. It `holds` that part, and can be tapped only while it is `reachable`. */
  protected lockSafe(code: string, holds: string, reachable = (): boolean => true): void {
    const lock = new KeypadSafe(this, this.node.child('打卡机'), {
      code,
      known: () => this.part('纸条').active,
      opened: () => this.swap('保险柜', holds),
    });
    this.button('纸条', readNote);
    this.button('保险柜', () => {
      if (reachable()) lock.show();
      else this.pressed = null; // the touch is for what hangs before it
    });
  }

  /** A blow on something that clinks. */
  protected shatter(then?: () => void, clinks?: () => void): Strike {
    const clink = (): void => {
      this.PlaySound('砸玻璃');
      clinks?.();
    };
    return { from: [-150, 110], size: 1.3, ends: 0.6, steps: [[0.4, clink]], ...(then && { do: then }) };
  }
  /** The blow on the vessel in which the note lies. */
  protected smash(vessel: string): Strike {
    return this.shatter(() => {
      blend(this.part(vessel));
      fadeIn(this.part('纸条'), 0.5);
    });
  }
  /** The blow on the wall before the safe. */
  protected breach(): Strike {
    const uncover = (): void => {
      this.part('保险柜').active = true;
      fadeOut(this.part('墙壁'), 0.5);
    };
    return { from: [-150, 80], size: 1.3, sound: '砸墙', ends: 0.6, do: uncover };
  }
}
