/*
 * Wires the hammer, the safe, the two containers and the two clues that open a page to the parts
 * of the prefab. A blow runs its effect first and reports the find afterwards through OnAnswer,
 * the same call that a tap on the deed or the bangle ends in.
 */
import { call, moveBy, type Node, together, turnTo } from '#engine';
import { breakFloor, hitPerson, OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { SafeDebt } from '#script/view/kinds/DebtLevel/safe/SafeDebt.ts';
import { box } from '#script/view/kinds/DebtLevel/tools.ts';
import { CODE } from './data.ts';

/** Her father sleeps under the stairs of his own house. His wife and his son live on his pension. */
export class Level_263 extends SafeDebt {
  /** The string on which the old phone hangs. */
  xldNode!: Node;

  override opening = { entry: '点击继母', after: 1 };

  protected override setUp(): void {
    // Bare taps do nothing here; the first three answer to the hammer, and the table is mere
    // scenery.
    this.ignoreTaps('墙壁', '砸地板点', '母女的合照', '餐桌');
    const photograph = this.part('母女的合照');
    const fall = together(moveBy(0.5, 0, -150), turnTo(0.5, 30));
    // The photograph counts once its half second of falling is over, not at the blow.
    const knock = this.shatter(undefined, () =>
      photograph.run(
        fall,
        call(() => this.OnAnswer(photograph)),
      ),
    );
    hammer(this, '锤子', {
      母女的合照: { ...knock, begins: () => this.swap('相框', '纸条') },
      墙壁: this.breach(),
      砸地板点: breakFloor(this, '砸地板点', '发明专利', 0.5),
      继母: hitPerson(this, '继母', { cry: OUCH.her, from: [170, 240], times: 2 }),
      弟弟: hitPerson(this, '弟弟', { cry: OUCH.him, from: [-190, 250] }),
    });
    this.lockSafe(CODE, '账本');
    this.button('柜门', box(this, '柜门', ['房产证']));
    this.button('抽屉', box(this, '抽屉', ['玉镯子']));
    for (const name of ['房产证', '玉镯子']) this.button(name, (thing) => this.OnAnswer(thing));
    this.button('账本', (ledger) => this.study(ledger, '账本'));
    this.button('平板', (tablet) => {
      this.PlaySound('平板');
      this.study(tablet, '电视');
    });
    // Without its phone the string would be left hanging in the air.
    this.part('小灵通').once('found', () => void (this.xldNode.active = false));
  }
}
