import type { Node } from '#engine';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import type { CloseUp, EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { PictureDebt } from '#script/view/kinds/DebtLevel/PictureDebt.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';

/** A service charge fit for a palace, in a block where only one tenant breathes. Nobody tells how low it can go. */
export class Level_277 extends PictureDebt {
  declare lens: Lens;
  override layout: LayoutOptions = { top: 280, bottom: 200 };
  override end: EndOptions = { view: true, stopsMusic: true };
  override closeUps: Record<string, CloseUp> = { 报纸: { overlay: '新闻', to: 0.4, seconds: 0.5 } };

  override onLoad(): void {
    super.onLoad();
    this.lens.looksAfter = 0.5;
  }
  protected override setUp(): void {
    this.ignoreTaps('女销售放大镜下', '遗照', '镜片');
    this.lens.rules.女销售放大镜下 = () => true;
    warnOfHorror();
  }

  protected override found(thing: Node): void {
    if (this.answerNum === 1) this.voice.music();
    super.found(thing);
  }
  /** Whoever speaks, the other one has something to say too. */
  override ShowQiPaoKuang(who: string, text: string, voiced = true): void {
    super.ShowQiPaoKuang(who, text, voiced);
    for (const doll of this.dragonBoneArray) this.dialogue.speech.speak(doll, this.lengthOf(text));
  }
  protected override complete(): void {} // the player says when he is done
  override ShowGameEnd(): void {
    this.dragonBoneArray[0]?.play('daiji3', 0);
    super.ShowGameEnd();
  }
}
