import { type Label, type Node, Skeleton } from '#engine';
import { Speech } from '#script/view/base/Speech.ts';
import type { CloseUp } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';
import { FOOLED, PLEA } from './data.ts';

const PLEA_LASTS = 1.1;

/** Her date says that he is worth ten million. The player tells her when he has seen through all of it. */
export class Level_267 extends PictureDebt {
  declare lens: Lens;
  /** The row below the picture, which shows nothing but prices. */
  priceLabels: Label[] = [];

  override minMoney = 50;
  override layout: LayoutOptions = { top: 285, bottom: 160 };
  override closeUps: Record<string, CloseUp> = {
    电话欠费通知: { to: 1.5, seconds: 0.2, opens: () => void this.PlaySound('消息') },
    折扣套餐: { to: 1, seconds: 0.2 },
  };

  private pleading = false;

  override onLoad(): void {
    super.onLoad();
    this.lens.looksAfter = 0.1;
  }
  protected override setUp(): void {
    this.ignoreTaps('男1', '底图', '镜片', '餐桌');
    this.button('底图/女的事件', () => this.plead(this.part('女生')));
    const man = this.part('男生').need(Skeleton);
    this.part('男1')
      .on('seen', () => man.play('daiji3', 0))
      .on('unseen', () => man.play('daiji1', 0));
  }

  /** Her bubble shows even where the game has switched bubbles off. */
  private plead(woman: Node): void {
    if (this.pleading) return;
    this.pleading = true;
    this.dialogue.speech.quiet();
    woman.need(Skeleton).play('daiji', 0);
    new Speech(this, this.speeches, this.speakItem, null).say(woman, PLEA, PLEA_LASTS);
    this.scheduleOnce(() => void (this.pleading = false), PLEA_LASTS);
  }

  override ShowAnswer(): void {
    const label = this.priceLabels[this.answerNum];
    if (label) label.text = `${this.clue.price}`;
  }
  /** The check waits for all that has been said. */
  override ShowQiPaoKuang(who: string, text: string, voiced = true): void {
    this.delayTime = this.soundTime[text] ?? 0; // it cuts the line before it
    if (who === '女生')
      this.part(who)
        .need(Skeleton)
        .play(text === FOOLED ? 'hua' : 'qi', 0);
    super.ShowQiPaoKuang(who, text, voiced);
  }
  ShowTips(entry: PriceEntry): void {
    this.SayForData(entry);
  }
  protected override complete(): void {} // the player says when he is done
  override NowCheck(): void {
    this.judge(this.answerNum >= this.answerCount, 1 + Math.floor(this.delayTime), 1.7);
  }
  protected override succeed(after: number): void {
    this.winWith('结束', after, 2.2);
  }
}
