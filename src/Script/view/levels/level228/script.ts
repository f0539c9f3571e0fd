/*
 * Runs the tidying of level 228. setUp binds the named parts to handlers; a handler raises its
 * counter in done at once, before the thing has flown to its place, and these counts are what the
 * check compares with chores. Locks keep a finished part from being used again. The quilts need an
 * order: the wet one is folded twice and put into the open cabinet, and only then does the bed
 * take the dry one. folds keeps the first of these steps, done.收被子 the second.
 */
import { call, hide, moveBy, moveTo, type Node, Skeleton, sequence, type Vec2 } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { Lurker } from '#script/view/kinds/TidyUp/Lurker.ts';
import type { Release } from '#script/view/kinds/TidyUp/RoomHand.ts';
import { TidyUpLevel } from '#script/view/kinds/TidyUp/TidyUpLevel.ts';
import { chores, type Dishes, dishes, letters, spots } from './data.ts';

/** So often the wet quilt is folded before it can be carried. */
const FOLDED = 2;

/** Her husband sells cakes in the street. Somebody has kept her company meanwhile, and it shows. */
export class Level_228 extends TidyUpLevel<keyof typeof chores> {
  override readonly chores = chores;
  override flyBack = 0.5;
  override picks = 'first' as const;
  private lover!: Lurker;
  /** How often the wet quilt has been folded. */
  private folds = 0;

  protected override setUp(): void {
    this.wireDishes();
    for (const letter of letters)
      this.carry(letter, { 点火点: (it) => this.burn(it), 垃圾桶: (it) => this.throwAway(it) });
    this.carry('金簪子', { 抽屉: (pin) => this.hidePin(pin) });
    // It has no place to be dropped on; moved hands over the finger during the drag, and so it
    // wipes in passing.
    this.carry('拖把', {}, { grows: 1, moved: (finger) => this.mop(finger) });
    this.carry('干净衣服', { 床点: (dress) => this.dress(dress) }, { grows: 1 });

    const makeBed = { when: () => this.done.收被子 > 0, do: (quilt: Node) => this.makeBed(quilt) };
    this.carry('干净被子', { 床点: makeBed }, { grows: 1 });
    this.handle('被子', { follows: () => this.folds === FOLDED, released: (how) => this.releaseQuilt(how) });
    this.fixed('柜子', () => this.turnCabinet());
    this.fixed('抽屉', () => this.turn('抽屉'));
    this.fixed('马桶', () => this.shutLid());

    this.lover = new Lurker(this.part('窗户'), this.part('窗户/西门庆/西门庆阴影'));
    this.lurksAt('窗户', this.lover);
    this.carry('场景点/鞋子', { 窗户: (shoe) => this.throwOut(shoe) });
  }

  /** It hits its owner. He goes. */
  private throwOut(shoe: Node): void {
    this.done.丢鞋子++;
    this.lock('窗户');
    this.putAway(shoe, '窗户', () => this.lover.leave());
  }
  private burn(letter: Node): void {
    this.done.烧纸团++;
    this.putAway(letter, '点火点');
  }
  /** There anybody can find it. */
  private throwAway(letter: Node): void {
    // None is wanted here, so a single letter already spoils the room, and it is missing from the
    // four for the fire.
    this.done.纸团在垃圾桶++;
    letter.active = false;
  }
  private hidePin(pin: Node): void {
    this.done.收簪子++;
    // Locked first, so that a tap cannot turn the drawer while the pin is on its way; the callback
    // shuts it on arrival.
    this.lock('抽屉');
    showOnly(this.part('抽屉'), 1);
    this.putAway(pin, '抽屉', () => showOnly(this.part('抽屉'), 0));
  }

  private wireDishes(): void {
    const refuse = { again: true, do: () => this.say(this.part('潘金莲'), '再喝人家就醉了！~', 2, '再喝就醉了') };
    for (const kind of dishes) {
      // Each kind counts for itself, in the order of washing and not of names, so the clean ones
      // pile up without gaps.
      let washed = 0;
      const wash = (dish: Node): void => this.wash(dish, kind, washed++);
      // Spreading false adds nothing, so just this cup can be offered to her. Because of again it
      // can still be washed after she has refused.
      for (const name of kind.names) this.carry(name, { ...(name === '杯子1' && { 潘金莲喝酒: refuse }), 灶台: wash });
    }
  }
  /** Into the basin, and then to so many clean ones of its kind. */
  private wash(dish: Node, { chore, over, x, y, apart, seconds }: Dishes, clean: number): void {
    const scrub = sequence(moveBy(0.15, -20, 0), moveBy(0.3, 40, 0), moveBy(0.15, -20, 0));
    this.done[chore]++;
    dish.siblingIndex = -1; // on top of them
    // The scrub ends where it began, as -20 + 40 - 20 is 0. The third to be washed of the four
    // plates has clean 2 and comes to rest at x -900 and y 0 + 14 * 2 = 28.
    dish.run(
      this.flyTo('脏碗', 0, over),
      scrub,
      call(() => showOnly(dish, 1)),
      moveTo(seconds, x + apart[0] * clean, y + apart[1] * clean),
    );
  }

  private mop(finger: Vec2): void {
    // A wiped spot is inactive and is not found again, so each counts once.
    const spot = spots.find((name) => this.part(name).active && this.isOn(finger, name));
    if (!spot) return;
    this.part(spot).active = false;
    if (++this.done.拖地 === spots.length) this.lock('拖把');
  }
  private shutLid(): void {
    this.done.关马桶++;
    this.lock('马桶');
    showOnly(this.part('马桶'), 1);
  }
  private dress(clothes: Node): void {
    this.done.穿衣服++;
    const dressed = (): void => void this.part('潘金莲').need(Skeleton).play('打扮');
    clothes.run(this.flyTo('床点', 0, 0, 0.2), hide(), call(dressed));
  }

  /** Folded twice, the wet quilt can be put away. */
  private releaseQuilt({ tapped, finger }: Release): boolean {
    const store = { when: () => this.part('柜子/开').active, do: () => this.storeQuilt() };
    // From the second fold on a release is a drop. Before that a tap folds, and the raised count
    // picks the look: 1 is 对折, 2 is 叠好.
    if (this.folds === FOLDED) return this.drop('被子', { 柜子: store }, finger);
    if (!tapped) return false;
    showOnly(this.part('被子'), ++this.folds);
    return true;
  }
  private storeQuilt(): void {
    this.done.收被子++;
    this.part('被子').run(this.flyTo('柜子', 0, -160));
  }
  /** What lies in the cabinet shows while it is open. */
  private turnCabinet(): void {
    const open = this.turn('柜子');
    this.part('干净被子').active = open;
    if (this.done.收被子) this.part('被子').active = open;
  }
  private makeBed(quilt: Node): void {
    this.done.铺被子++;
    // Shutting the cabinet switches the dry quilt off as well, so it has to be switched on again
    // afterwards. Without the lock a later turn would hide it on the bed.
    if (this.part('柜子/开').active) this.turnCabinet();
    this.lock('柜子');
    quilt.active = true;
    quilt.run(
      this.flyTo('床点', 135, -108),
      call(() => showOnly(quilt, 1)),
    );
  }
}
