import type { LayoutForm } from '#script/view/kinds/FindPicture/layout.ts';
import { DebtLevel } from './DebtLevel.ts';
import type { TalkForm } from './Dialogue.ts';

/** Bubbles always show, and nobody's gives way to another's. */
export const AT_ONCE: TalkForm = { silences: false, obeysSwitch: false, row: 7 };

/** The debts in which everybody talks at once. */
export class Level_236 extends DebtLevel {
  override layout: LayoutForm = { top: 255, bottom: 400, spacing: 40 };
  override talk: TalkForm = AT_ONCE;
}
