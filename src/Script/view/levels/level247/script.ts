import { inRows, type Node } from '#engine';
import { showTips } from '#script/view/base/tipBanner.ts';
import { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { LayoutOptions } from '#script/view/kinds/FindPicture/layout.ts';

/** A fishmonger cannot pay the bride price. Under the glass his bride is a wanted man. */
export class Level_247 extends DebtLevel {
  tipsNode!: Node;

  override minMoney = 50;
  override keepsFinds = true;
  override upperFirst = false;
  override view: DebtLevel['view'] = { fit: 'whole' };
  override layout: LayoutOptions = { top: 235, bottom: 190 };
  override opening = { entry: '开场', after: 0 };

  protected override setUp(): void {
    this.ignoreTaps('底图');
    this.part('素颜').once('found', () => void (this.part('龅牙').active = true));
  }

  /** The first tap takes the wig off, or opens the lips. Only the second one finds what they hid. */
  override OnAnswer(thing: Node): boolean {
    const look = (name: string): Node => this.part('底图').child(name);
    if (thing.name === '地中海' && look('地中海').active) look('地中海').active = false;
    else if (thing.name === '龅牙' && !look('龅牙').active) {
      look('素颜').active = false;
      look('龅牙').active = true;
    } else return super.OnAnswer(thing);
    return false;
  }
  protected override complete(): void {} // the player says when he is done
  override NowCheck(): void {
    this.judge(this.answerNum >= this.answerCount, 2);
  }
  /** Nobody speaks: the groom's thoughts stand below the picture. */
  override ShowQiPaoKuang(_who: string, text: string): void {
    this.ShowTips(text);
  }
  ShowTips(text: string): void {
    showTips(this.tipsNode, inRows(text, 16));
  }

  /** The picture stays still and takes no taps: all looking is done with the glass. */
  override onTouchStart(): void {}
  override _onMouseWheel(): void {}
}
