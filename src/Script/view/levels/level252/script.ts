/*
 * Wires the parts of level 252 to their handlers: the hammer with its targets, the safe, the
 * scissors in the drawer, the television and the toilet door. setUp registers them all, and from
 * then on touches drive the level. The state kept here is vaseBroken, which is set when the blow
 * at the vase begins and read by entryOf. The drawer has no flag of its own, since whether the
 * scissors are active tells if it is open.
 */
import { hide, moveBy, type Node, Skeleton, type TouchEvent } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { breakFloor, hitPerson, knockOut, OUCH } from '#script/view/kinds/DebtLevel/blows.ts';
import { hammer } from '#script/view/kinds/DebtLevel/hammer.ts';
import { SafeDebt } from '#script/view/kinds/DebtLevel/safe/SafeDebt.ts';
import { switchOn } from '#script/view/kinds/DebtLevel/tools.ts';
import { CODE, TOOTH } from './data.ts';

/** His uncle was to keep the money for his studies. He has kept it in jade, gold and crickets. */
export class Level_252 extends SafeDebt {
  override opening = { entry: '点击高中生', after: 1 };
  private vaseBroken = false;

  protected override setUp(): void {
    // The toilet door is in this list and still gets a touchend handler of its own below.
    this.ignoreTaps('厕所门', '墙壁', '砸地板点', '砸花瓶点', '补丁', '吊灯', '小男孩');
    // Each key names the part that the hammer must land on. In the first entry begins stands after
    // the spread, so it wins over a begins that smash might bring along.
    hammer(this, '锤子', {
      砸花瓶点: { ...this.smash('青花瓷花瓶'), begins: () => void (this.vaseBroken = true) },
      墙壁: this.breach(),
      砸地板点: breakFloor(this, '砸地板点', '塑料防水层'),
      女人: hitPerson(this, '女人', { cry: OUCH.her, from: [170, 240], times: 2 }),
      男人: hitPerson(this, '男人', {
        cry: OUCH.him,
        from: [-190, 260],
        rests: 'da2',
        // The tooth starts hidden in the prefab, and can be taken after a single blow to him.
        first: () => knockOut(this.part('金牙'), ...TOOTH),
      }),
    });
    this.lockSafe(CODE, '硬币');
    this.scissors();
    this.button('电视机', (set) => this.watch(set));
    this.part('厕所门').once('touchend', (e: TouchEvent) => this.slideDoor(e));
    // The ring is drawn in a slot on the man, while 金戒指 is just the spot to tap. Without this he
    // would go on wearing it after it was taken.
    this.part('金戒指').once('found', () => this.part('男人').need(Skeleton).show('戒指', null));
  }

  protected override entryOf({ name }: Node): string {
    // A broken vase goes by another name, the one that also has its own icon in the prefab.
    return name === '青花瓷花瓶' && this.vaseBroken ? '碎花瓶' : name;
  }

  private slideDoor({ touch }: TouchEvent): void {
    this.pressed = touch;
    // The leaf is 260 wide and centred at 585, so it ends up between 225 and 485. The toilet, 210
    // wide at 600, begins at 495 and is just clear of it.
    this.part('厕所门')
      .child('门扇')
      .run(moveBy(0.5, -230, 0));
    this.part('翡翠马桶').active = true;
    this.PlaySound('推拉门');
  }
  private watch(set: Node): void {
    // The set comes on first, then the page 电视 opens. The page's name differs from that of the
    // set, 电视机.
    switchOn(this, set);
    this.study(set, '电视');
  }

  /** They lie in the drawer, and go back there unless they cut the sofa open. */
  private scissors(): void {
    const [drawer, scissors] = [this.part('抽屉'), this.part('剪刀')];
    const pull = (open: boolean): void => {
      // False becomes 0 and true becomes 1, so the looks of the drawer must stay in the order
      // shut, open.
      showOnly(drawer, Number(open));
      scissors.active = open;
    };
    const cut = (): void => {
      const { x, y } = this.part('私房钱');
      this.swap('补丁', '私房钱');
      // The scissors are still active while they cut and inactive afterwards, so a later tap on
      // the drawer would bring them out again if its button were left.
      this.removeButton(drawer);
      showOnly(drawer, '关');
      showOnly(scissors, '剪');
      // Mirrored, they start 100 to the right of the money and end 100 to the left: with the money
      // at x 340 they run from 440 to 240 in half a second, then vanish.
      scissors
        .setPosition(x + 100, y)
        .setScale(-1, 1)
        .run(moveBy(0.5, -200, 0), hide());
      this.PlaySound('剪破');
    };
    // Kept in a constant because unschedule has to be given the same function that scheduleOnce
    // got.
    const putAway = (): void => pull(false);
    this.button('抽屉', () => pull(!scissors.active));
    // A miss puts the scissors away after 0.3 seconds. Picking them up again within that time
    // cancels it, or they would disappear in the player's hand.
    this.carry('剪刀', {
      pressed: () => this.unschedule(putAway),
      drop: { on: this.part('补丁'), do: cut },
      missed: () => this.scheduleOnce(putAway, 0.3),
    });
  }
}
