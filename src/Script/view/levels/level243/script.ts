import { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { TalkOptions } from '#script/view/kinds/DebtLevel/Dialogue.ts';
import { CARD_END, cardDebt } from '#script/view/kinds/DebtLevel/stories/cardDebt.ts';

/** A collector wants whatever is worth something. His own boss stands behind the blind and listens. */
export class Level_243 extends DebtLevel {
  override finder = '大哥';
  override inTurn = { 丝袜: ['袜子', '没洗的袜子'] };
  override end = CARD_END;
  override talk: TalkOptions = { row: 8 };

  protected override setUp(): void {
    cardDebt(this, '金卡');
    for (const name of ['丝袜1', '丝袜2']) this.prop(name, { tap: () => this.OnAnswer(this.part(name)) });
  }
}
