import { call, hide, moveBy, moveTo, type Node, Skeleton, sequence } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { Lurker } from '#script/view/kinds/TidyUp/Lurker.ts';
import { TidyUpLevel } from '#script/view/kinds/TidyUp/TidyUpLevel.ts';
import { chores, dishes, letters, spots } from './data.ts';

/** Her husband sells cakes in the street. Somebody has kept her company meanwhile, and it shows. */
export class Level_228 extends TidyUpLevel<keyof typeof chores> {
  override readonly chores = chores;
  override flyBack = 0.5;
  private lover!: Lurker;

  protected override setUp(): void {
    const window = this.part('窗户');
    this.lover = new Lurker(window, window.child('关/纸/西门庆'));
    this.fixed('窗户', () => this.lover.peep());
    this.carry('鞋子', { 窗户: (shoe) => this.throwOut(shoe) });
    for (const letter of letters) {
      this.carry(letter, { 点火点: (it) => this.burn(it), 垃圾桶: (it) => this.throwAway(it) });
    }
    this.carry('金簪子', { 抽屉: (pin) => this.hidePin(pin) });
    this.fixed('抽屉', () => this.PlaySound_Other(this.turn('抽屉') ? '抽屉开' : '抽屉关'));

    this.wireDishes();
    this.carry('拖把', {}, { lifts: 1, moved: () => this.mop(), missed: () => this.rest() });
    this.prop('马桶', { tap: () => this.shutLid() });
    this.carry('干净衣服', { 床点: (dress) => this.dress(dress) }, { lifts: 1 });

    this.prop('被子', { tap: () => this.fold() });
    this.fixed('柜子', () => this.turnCabinet());
    const makeBed = { when: () => this.done.收被子 > 0, do: (quilt: Node) => this.makeBed(quilt) };
    this.carry('干净被子', { 床点: makeBed }, { lifts: 1 });
  }

  /** It hits its owner. He goes. */
  private throwOut(shoe: Node): void {
    this.done.丢鞋子++;
    this.lock('窗户');
    const hit = (): void => {
      this.PlaySound_Other('哎呦');
      this.lover.leave();
    };
    shoe.run(this.flyTo('窗户'), hide(), call(hit));
  }
  private burn(letter: Node): void {
    this.done.烧纸团++;
    this.PlaySound_Other('燃烧');
    letter.run(this.flyTo('点火点'), hide());
  }
  /** There anybody can find it. */
  private throwAway(letter: Node): void {
    this.done.纸团进垃圾桶++;
    this.PlaySound_Other('丢出去');
    letter.active = false;
  }
  private hidePin(pin: Node): void {
    this.done.收簪子++;
    this.lock('抽屉');
    showOnly(this.part('抽屉'), 1);
    const shut = (): void => {
      showOnly(this.part('抽屉'), 0);
      this.PlaySound_Other('抽屉关');
    };
    pin.run(this.flyTo('抽屉'), hide(), call(shut));
  }

  private wireDishes(): void {
    const refuse = { again: true, do: () => this.say(this.part('潘金莲'), '再喝人家就醉了！~', 2, '再喝就醉了') };
    for (const { chore, names, x, y, apart } of dishes) {
      let washed = 0;
      const wash = (dish: Node): void => {
        this.done[chore]++;
        this.wash(dish, x + apart[0] * washed, y + apart[1] * washed);
        washed++;
      };
      for (const name of names) this.carry(name, { ...(name === '杯子1' && { 潘金莲喝酒: refuse }), 灶台: wash });
    }
  }
  /** Into the basin, and then to the other clean ones. */
  private wash(dish: Node, x: number, y: number): void {
    const scrub = sequence(moveBy(0.15, -20, 0), moveBy(0.3, 40, 0), moveBy(0.15, -20, 0));
    dish.siblingIndex = -1; // on top of them
    this.PlaySound_Other('擦洗');
    dish.run(
      this.flyTo('脏碗', 0, 20),
      scrub,
      call(() => showOnly(dish, 1)),
      moveTo(0.25, x, y),
    );
  }

  private mop(): void {
    const spot = spots
      .map((name) => this.part(name))
      .find((it) => it.active && this.viewport.CheckNodeRect(this.part('拖把'), it));
    if (!spot) return;
    this.done.拖地++;
    this.PlaySound_Other('拖地声');
    spot.active = false;
  }
  private rest(): void {
    if (this.done.拖地 === spots.length) this.lock('拖把');
  }
  private shutLid(): void {
    this.done.关马桶++;
    this.lock('马桶');
    showOnly(this.part('马桶'), 1);
    this.PlaySound_Other('关门声');
  }
  private dress(clothes: Node): void {
    this.done.穿衣服++;
    this.PlaySound_Other('被子摩擦');
    const dressed = (): void => void this.part('潘金莲').need(Skeleton).play('打扮');
    clothes.run(this.flyTo('床点', 0, 0, 0.2), hide(), call(dressed));
  }

  /** Folded twice, the wet quilt can be put away. */
  private fold(): void {
    const quilt = this.part('被子');
    const folds = quilt.children.findIndex((look) => look.active) + 1;
    showOnly(quilt, folds);
    this.PlaySound_Other('被子摩擦');
    if (folds === 2) this.carry('被子', { '柜子/开': () => this.storeQuilt() }, { lifts: 1 });
  }
  private storeQuilt(): void {
    this.done.收被子++;
    this.part('被子').run(this.flyTo('柜子', 0, -130));
  }
  /** What lies in the cabinet shows while it is open. */
  private turnCabinet(): void {
    const open = this.turn('柜子');
    this.PlaySound_Other(open ? '开柜门' : '关门声');
    this.part('干净被子').active = open;
    if (this.done.收被子) this.part('被子').active = open;
  }
  private makeBed(quilt: Node): void {
    this.done.铺被子++;
    if (this.part('柜子/开').active) this.turnCabinet();
    this.lock('柜子');
    quilt.active = true;
    quilt.run(
      this.flyTo('床点', 110, 0),
      call(() => showOnly(quilt, 1)),
    );
  }
}
