import type { Node } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { showTips } from '#script/view/base/tipBanner.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { type FindTipEntry, remarkOn } from '#script/view/kinds/FindPicture/FindTipEntry.ts';
import { Level_232 } from '#script/view/kinds/FindPicture/variants.ts';

/** The employee of the year is in the morgue, and still at work. Every find gets a remark. */
export class Level_255 extends Level_232 {
  levelData: FindTipEntry[] = [];
  /** The banner for the remarks. */
  tipsNode!: Node;

  protected override setUp(): void {
    const open = (door: Node): void => {
      showOnly(door, 1);
      this.uncover('有血迹的奖杯', 0.5);
    };
    this.button('柜门', open, true);
    this.button('手机', () => this.uncover('加班短信', 0.25), true);
    warnOfHorror();
  }
  private uncover(name: string, after: number): void {
    this.scheduleOnce(() => void (this.part(name).active = true), after);
  }

  protected override found(answer: Node): void {
    const remark = remarkOn(answer.name, this.levelData);
    if (remark) this.ShowTips(remark);
    super.found(answer);
  }
  /** Shows a line on the banner, in place of the last. */
  ShowTips(text: string): void {
    showTips(this.tipsNode, text);
  }
}
