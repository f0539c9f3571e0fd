import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import { DebtLevel } from './DebtLevel.ts';
import type { TalkOptions } from './Dialogue.ts';

/** Bubbles always show, and nobody's gives way to another's. */
export const AT_ONCE: TalkOptions = { silences: false, obeysSwitch: false, row: 7 };

/** The debts in which everybody talks at once. */
export class Level_236 extends DebtLevel {
  override layout: LayoutOptions = { top: 255, bottom: 400, spacing: 40 };
  override talk: TalkOptions = AT_ONCE;
}
