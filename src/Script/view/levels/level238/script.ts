import { Skeleton } from '#engine';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import type { TalkOptions } from '#script/view/kinds/DebtLevel/Dialogue.ts';
import { AT_ONCE, Level_236 } from '#script/view/kinds/DebtLevel/Level_236.ts';
import { CARD_END, cardDebt } from '#script/view/kinds/DebtLevel/stories/cardDebt.ts';

const STOCKINGS = ['丝袜1', '丝袜2'];

/** A collector calls at a dog parlour. He had forgotten whose poodle is in the tub. */
export class Level_238 extends Level_236 {
  override finder = '大哥';
  override end = CARD_END;
  override talk: TalkOptions = { ...AT_ONCE, row: 8 };

  protected override setUp(): void {
    cardDebt(this, '地上人间金卡');
    this.ignoreTaps('大嫂的腿');
    for (const name of STOCKINGS) this.prop(name, { tap: () => this.takeStocking(name) });
  }

  /** He takes only one. The other comes off its peg then, and is good for nothing but to be put on. */
  private takeStocking(taken: string): void {
    this.OnAnswer(this.part(taken));
    const other = STOCKINGS.find((name) => name !== taken) as string;
    const putOn = (): void => {
      this.swap(other, '穿过的丝袜');
      this.part('大嫂').need(Skeleton).play('daiji2', 0);
    };
    this.carry(other, { drop: { on: this.part('大嫂的腿'), do: putOn } });
  }

  protected override slotName({ name }: PriceEntry): string {
    return STOCKINGS.includes(name) ? '丝袜' : name;
  }
}
