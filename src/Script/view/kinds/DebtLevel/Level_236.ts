import type { LayoutForm } from '#script/view/kinds/FindPicture/layout.ts';
import { DebtLevel } from './DebtLevel.ts';
import type { TalkForm } from './Dialogue.ts';

/** The debts in which everybody talks at once: bubbles always show, and nobody's gives way to another's. */
export class Level_236 extends DebtLevel {
  override layout: LayoutForm = { top: 255, bottom: 400, spacing: 40 };
  override talk: TalkForm = { silences: false, obeysSwitch: false };
}
