import { type Node, Skeleton } from '#engine';
import { fadeOut } from '#script/view/base/moves.ts';
import { hitPerson, knockOut, OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { SafeDebt } from '#script/view/kinds/DebtLevel/safe/SafeDebt.ts';
import { CODE, TOOTH } from './data.ts';

/** The book lies so much farther left when it is pushed aside. */
const ASIDE = 182;

/** He has paid no wages for ten months. There is nothing in the firm's accounts, and a great deal in his office. */
export class Level_276 extends SafeDebt {
  /** The gleam of the watch. */
  jinbiao!: Node;

  protected override setUp(): void {
    this.ignoreTaps('办公桌', '砸地板点', '门', '开门', '暗格外层', '电脑椅');
    hammer(this, '锤子', {
      盆栽: this.smash('盆栽'),
      砸地板点: { from: [-150, 100], size: 1.3, sound: '砸地', ends: 0.5, do: () => this.openFloor() },
      钱总: hitPerson(this, '钱总', {
        cry: OUCH.him,
        from: [190, 280],
        dazed: 1,
        first: () => this.loseTooth(),
      }),
    });
    this.lockSafe(CODE, '账本', () => !this.part('名画').active);
    this.part('金表').once('found', () => void (this.jinbiao.active = false));
    this.part('茶饼').once('found', ({ x }: Node) => {
      this.ignoreTaps('书');
      this.part('书').x = x;
    });
  }

  /** The first tap on what the book and the door hide only uncovers it. */
  override OnAnswer(thing: Node): boolean {
    if (thing.name === '书') thing.x = this.part('茶饼').x - ASIDE;
    else if (thing.name === '兔首' && !this.part('开门').active) this.swap('门', '开门');
    else return super.OnAnswer(thing);
    return false;
  }

  private loseTooth(): void {
    this.part('钱总').need(Skeleton).show('金牙', null);
    knockOut(this.part('金牙'), ...TOOTH);
  }
  private openFloor(): void {
    fadeOut(this.part('暗格外层'), 0.5);
    this.part('私房钱').active = true;
  }
}
