/** Somebody has been hit and wants to be paid for it. The savings are in the wall. */
import type { DebtLevel, EndOptions } from '../DebtLevel.ts';
import { hammer } from '../hammer.ts';

export const FEE_END: EndOptions = { bubble: false, restartsAfter: 3 };

/** All but the stockings. The claimant is the level's `finder`. */
export function medicalFee(level: DebtLevel): void {
  level.ignoreTaps(level.finder, '补墙缝', '破洞');
  hammer(level, '锤子', {
    补墙缝: { from: [50, 0], sound: '砸墙', ends: 0.6, spent: true, do: () => level.swap('补墙缝', '私房钱') },
  });
}

/** What the bar calls a clue: whichever stocking she has worn, it is hers. */
export const feeSlot = (name: string): string => (name.startsWith('大嫂穿过的丝袜') ? '大嫂的丝袜' : name);
