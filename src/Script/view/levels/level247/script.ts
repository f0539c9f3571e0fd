import type { Label, Node } from '#engine';
import { showTips } from '#script/view/base/tipBanner.ts';
import { type CheckForm, DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';

/** A fishmonger cannot pay the bride price. Under the glass his bride is a wanted man. */
export class Level_247 extends DebtLevel {
  tipsNode!: Node;
  /** How many flaws have been found. */
  tally!: Label;

  override minMoney = 50;
  override keepsFinds = true;
  override upperFirst = false;
  override layout = { top: 235, bottom: 190 };
  override opening = { entry: '开场', after: 0 };
  override end = { byButton: true };
  override check: CheckForm = { by: 'finds', after: 2, prefix: '最低彩礼：' };

  protected override setUp(): void {
    this.pass('底图');
    this.part('素颜').once('found', () => void (this.part('龅牙').active = true));
  }

  /** The first tap takes the wig off, or opens the lips. Only the second one finds what they hid. */
  override OnAnswer(thing: Node): boolean {
    const look = (name: string): Node => this.part('底图').child(name);
    if (thing.name === '地中海' && look('地中海').active) {
      look('地中海').active = false;
      this.ShowTips('头发是假的！底下呢？再点一下！');
    } else if (thing.name === '龅牙' && !look('龅牙').active) {
      look('素颜').active = false;
      look('龅牙').active = true;
      this.ShowTips('嘴张开了！这牙……再点一下！');
    } else return super.OnAnswer(thing);
    return false;
  }
  protected override found(thing: Node): void {
    super.found(thing);
    this.tally.text = `破绽${this.answerNum}/${this.answerCount}`;
  }
  /** Nobody speaks: the groom's thoughts stand below the picture. */
  override ShowQiPaoKuang(_who: string, text: string): void {
    this.ShowTips(text);
  }
  ShowTips(text: string): void {
    showTips(this.tipsNode, text);
  }

  /** The picture stays still and takes no taps: all looking is done with the glass. */
  override onTouchStart(): void {}
  override _onMouseWheel(): void {}
}
