import { call, hide, moveBy, moveTo, type Node, Skeleton, sequence, type Vec2 } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { Bin } from '#script/view/kinds/TidyUp/Bin.ts';
import { Lurker } from '#script/view/kinds/TidyUp/Lurker.ts';
import type { Release } from '#script/view/kinds/TidyUp/RoomHand.ts';
import { TidyUpLevel } from '#script/view/kinds/TidyUp/TidyUpLevel.ts';
import { asides, chores, type Dishes, dishes, letters, spots } from './data.ts';

/** So often the wet quilt is folded before it can be carried. */
const FOLDED = 2;

/** Her husband sells cakes in the street. Somebody has kept her company meanwhile, and it shows. */
export class Level_228 extends TidyUpLevel<keyof typeof chores> {
  override readonly chores = chores;
  override readonly tidier = '潘金莲';
  override flyBack = 0.5;
  override picks = 'first' as const;
  private lover!: Lurker;
  /** How often the wet quilt has been folded. */
  private folds = 0;

  protected override setUp(): void {
    this.wireDishes();
    this.carry('金簪子', { 抽屉: (pin) => this.hidePin(pin), 潘金莲: asides.戴簪子 });
    this.carry('拖把', {}, { grows: 1, moved: (finger) => this.mop(finger) });
    this.traceOf('拖地', ...spots);
    this.carry('干净衣服', { 床点: (dress) => this.dress(dress) }, { grows: 1 });

    const makeBed = { when: () => this.done.收被子 > 0 || asides.湿被子, do: (quilt: Node) => this.makeBed(quilt) };
    this.carry('干净被子', { 床点: makeBed }, { grows: 1 });
    this.handle('被子', { follows: () => this.folds === FOLDED, released: (how) => this.releaseQuilt(how) });
    this.fixed('柜子', () => this.turnCabinet());
    this.fixed('抽屉', () => this.PlaySound_Other(this.turn('抽屉') ? '抽屉开' : '抽屉关'));
    this.fixed('马桶', () => this.shutLid());

    this.lover = new Lurker(this.part('窗户'), this.part('窗户/西门庆/西门庆阴影'));
    this.lurksAt('窗户', this.lover);
    this.carry('场景点/鞋子', {
      窗户: (shoe) => this.throwOut(shoe),
      柜子: asides.藏靴子,
      垃圾桶: asides.藏靴子,
      点火点: asides.烧靴子,
    });

    const bin = new Bin(this, '垃圾桶', '纸团在垃圾桶');
    for (const letter of letters)
      this.carry(letter, { 点火点: (it) => this.burn(it), 垃圾桶: bin.place, 窗户: asides.纸团飞出去 });
  }

  /** It hits its owner. He goes. */
  private throwOut(shoe: Node): void {
    this.did('丢鞋子');
    this.lock('窗户');
    const hit = (): void => {
      this.PlaySound_Other('哎呦');
      this.lover.leave();
    };
    shoe.run(this.flyTo('窗户'), hide(), call(hit));
  }
  private burn(letter: Node): void {
    this.did('烧纸团');
    this.PlaySound_Other('燃烧');
    letter.run(this.flyTo('点火点'), hide());
  }
  private hidePin(pin: Node): void {
    this.did('收簪子');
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
    for (const kind of dishes) {
      let washed = 0;
      const wash = (dish: Node): void => this.wash(dish, kind, washed++);
      for (const name of kind.names) this.carry(name, { ...(name === '杯子1' && { 潘金莲喝酒: refuse }), 灶台: wash });
    }
  }
  /** Into the basin, and then to so many clean ones of its kind. */
  private wash(dish: Node, { chore, over, x, y, apart, seconds }: Dishes, clean: number): void {
    const scrub = sequence(moveBy(0.15, -20, 0), moveBy(0.3, 40, 0), moveBy(0.15, -20, 0));
    this.did(chore);
    dish.siblingIndex = -1; // on top of them
    this.PlaySound_Other('擦洗');
    dish.run(
      this.flyTo('脏碗', 0, over),
      scrub,
      call(() => showOnly(dish, 1)),
      moveTo(seconds, x + apart[0] * clean, y + apart[1] * clean),
    );
  }

  private mop(finger: Vec2): void {
    const spot = spots.find((name) => this.part(name).active && this.wipes(finger, '拖把/头', name));
    if (!spot) return;
    this.PlaySound_Other('拖地声');
    this.part(spot).active = false;
    if (this.did('拖地') === spots.length) this.lock('拖把');
  }
  private shutLid(): void {
    this.did('关马桶');
    this.lock('马桶');
    showOnly(this.part('马桶'), 1);
    this.PlaySound_Other('关门声');
  }
  private dress(clothes: Node): void {
    this.did('穿衣服');
    this.PlaySound_Other('被子摩擦');
    const dressed = (): void => void this.part('潘金莲').need(Skeleton).play('打扮');
    clothes.run(this.flyTo('床点', 0, 0, 0.2), hide(), call(dressed));
  }

  /** Folded twice, the wet quilt can be put away. */
  private releaseQuilt({ tapped, finger }: Release): boolean {
    const store = { when: () => this.part('柜子/开').active || asides.柜门, do: () => this.storeQuilt() };
    if (this.folds === FOLDED) return this.drop('被子', { 柜子: store }, finger);
    if (!tapped) {
      this.mutter(asides.叠好);
      return false;
    }
    showOnly(this.part('被子'), ++this.folds);
    this.PlaySound_Other('被子摩擦');
    return true;
  }
  private storeQuilt(): void {
    this.did('收被子');
    this.part('被子').run(this.flyTo('柜子', 0, -160));
  }
  /** What lies in the cabinet shows while it is open. */
  private turnCabinet(): void {
    const open = this.turn('柜子');
    this.PlaySound_Other(open ? '开柜门' : '关门声');
    this.part('干净被子').active = open;
    if (this.done.收被子) this.part('被子').active = open;
  }
  private makeBed(quilt: Node): void {
    this.did('铺被子');
    if (this.part('柜子/开').active) this.turnCabinet();
    this.lock('柜子');
    quilt.active = true;
    quilt.run(
      this.flyTo('床点', 135, -108),
      call(() => showOnly(quilt, 1)),
    );
  }
}
