import { fadeIn, showOnly } from '#script/view/base/moves.ts';
import { breakFloor, hitPerson, OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import type { EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { TalkOptions } from '#script/view/kinds/DebtLevel/Dialogue.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { SafeDebt } from '#script/view/kinds/DebtLevel/safe/SafeDebt.ts';
import { blend, box } from '#script/view/kinds/DebtLevel/tools.ts';
import { CODE } from './data.ts';

/** He has paid nothing for his daughter in three years, and has dressed his penthouse in cardboard for the visit. */
export class Level_248 extends SafeDebt {
  override opening = { entry: '点击女人', after: 1 };
  override talk: TalkOptions = { silences: false, row: 6 };
  override end: EndOptions = { restartsAfter: 2 };

  protected override setUp(): void {
    this.ignoreTaps('沙发', '墙壁', '花盆', '砸地板点', '砸电脑点');
    hammer(this, '锤子', {
      花盆: this.smash('花盆'),
      墙壁: this.breach(),
      砸电脑点: { from: [-150, 110], size: 1.3, sound: '砸墙', ends: 0.6, do: () => this.openComputer() },
      砸地板点: breakFloor(this, '砸地板点', '金色防水层'),
      小三: hitPerson(this, '小三', { cry: OUCH.her, from: [170, 250] }),
      男人: hitPerson(this, '男人', { cry: OUCH.him, from: [-190, 260] }),
    });
    this.lockSafe(CODE, '私房钱');
    this.drawers();
  }

  /** Only one of the two is open at a time. The ring lies in the first. */
  private drawers(): void {
    const [upper, lower] = [box(this, '抽屉1', ['结婚戒指']), box(this, '抽屉2', [])];
    this.button('抽屉1', () => {
      upper();
      showOnly(this.part('抽屉2'), '关');
    });
    this.button('抽屉2', () => {
      lower();
      if (this.part('抽屉1').child('开').active) upper();
    });
    this.button('结婚戒指', (ring) => this.OnAnswer(ring));
  }
  /** The wreck is worth nothing any more. */
  private openComputer(): void {
    const ring = this.part('电脑').child('Circle');
    ring.active = true;
    ring.opacity = 0;
    blend(this.part('电脑'));
    fadeIn(this.part('9090TI显卡'), 0.5);
  }
}
