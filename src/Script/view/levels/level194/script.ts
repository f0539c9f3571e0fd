import { distance, type Node, type TouchEvent } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/forms.ts';

const [SOCK, HORSE, SHARK] = ['鸡爪袜', '马', '鲨鱼'] as const;
/** Two things that are closer become one. */
const NEAR = 100;
/** A finger that rises further has lifted the arm. */
const LIFT = 15;
/** What each says when it is tapped, and a pair of the one that it still lacks. */
const WISHES = {
  人参水: '好汤，就差一只鸡！',
  [HORSE]: '技师上钟，客人呢？',
  [SHARK]: '腰酸背疼，谁来按按？',
  肱二头肌: '帮我把手抬起来！',
};
const MISSING: Record<string, string> = {
  [SOCK]: '按摩还差一只鸡爪！',
  [HORSE]: '客人有了，技师呢？',
  [SHARK]: '技师有了，客人呢？',
};
/** The cocks that do not want to be cooked with ginseng. */
const REFUSALS: Record<string, string> = {
  铁公鸡: '我是铁的，炖不烂！',
  落汤鸡: '我刚从汤里爬出来！',
  拖拉鸡: '地还没犁完，走不开！',
  洗衣鸡: '衣服还没洗完呢！',
  照相鸡: '别动，给你拍照呢！',
};

/** What shows of a pair, by the animal that it still lacks. */
const LOOKS: Record<string, readonly string[]> = {
  [SHARK]: ['鸡马'],
  [SOCK]: ['叠罗汉', '叠罗汉/马', '叠罗汉/鲨鱼'],
  [HORSE]: ['叠罗汉', '叠罗汉/鸡', '叠罗汉/鲨鱼'],
};
/** Where a pair steps aside to: by who was brought, and to whom. */
const ASIDE: Record<string, Record<string, readonly [dx: number, dy: number]>> = {
  [SOCK]: { [HORSE]: [-200, 300], [SHARK]: [-200, 0] },
  [HORSE]: { [SOCK]: [250, 0], [SHARK]: [-200, 0] },
  [SHARK]: { [HORSE]: [-200, 200], [SOCK]: [250, 0] },
};

/** A sock that nobody has found yet stays on its line, whoever joins it. */
const unfound = (animal: Node): boolean => animal.find('Circle')?.active === false;

/** A farm by the sea whose chickens have gone into hiding. Two of them must be put together first. */
export class ChickenHunt extends Level_194 {
  /** The first two animals that have met, carried by one of them, and the third. */
  private pair: { carrier: Node; missing: Node } | null = null;
  /** The sock has been paired with another animal before it was found: it will not move. */
  private sockSpent = false;

  protected override setUp(): void {
    this.pass('人参水', '马鲨鸡图', '全鸡桶圈', '鸡爪袜圈');
    this.foundInPlace('全鸡桶', (bucket) => this.haul(bucket));
    this.serve();
    this.foundInPlace(SOCK, (sock) => {
      if (this.sockSpent) this.prop(sock, {});
      else this.lead(sock);
    });
    for (const name of [HORSE, SHARK]) this.lead(this.part(name), () => this.wish(name));
    this.flex(this.part('肱二头肌'));
  }

  /** An answer that may be moved once it has been found: its ring stays behind. */
  private foundInPlace(name: string, then: (thing: Node) => void): void {
    const thing = this.part(name);
    this.prop(thing, {
      tap: () => {
        this.OnAnswer(thing);
        this.part(`${name}圈`).active = true;
        thing.child('Circle').scale = 0;
        then(thing);
      },
    });
  }

  private haul(bucket: Node): void {
    const rooster = bucket.child('探头');
    this.prop(bucket, {
      drag: true,
      back: true,
      held: () => void (rooster.active = true),
      missed: () => void (rooster.active = false),
      drop: { on: this.part('人参水'), within: NEAR, do: () => this.stew(bucket) },
    });
  }
  /** The broth may come to the bucket as well. */
  private serve(): void {
    const [soup, bucket] = [this.part('人参水'), this.part('全鸡桶')];
    const cocks = Object.keys(REFUSALS).map((name) => this.part(name));
    const refuse = (cock: Node): void => this.write(cock, REFUSALS[cock.name]!);
    const turnAway = (cock: Node): void => {
      refuse(cock);
      broth.goHome(this.fliesHome);
    };
    const refusals = cocks.map((on) => ({ on, again: true, do: () => turnAway(on) }));
    const broth = this.carry('人参水', {
      tap: () => this.wish('人参水'),
      drop: [{ on: bucket, do: () => this.stew(bucket) }, ...refusals],
    });
    // None of them can be pulled there either.
    this.eventNode.on('touchend', ({ touch }: TouchEvent) => {
      const pulled = cocks.find((cock) => this.CheckInRect({ x: touch.startX, y: touch.startY }, cock));
      if (pulled && soup.shown && this.CheckInRect(touch, soup)) refuse(pulled);
    });
  }
  private stew(bucket: Node): void {
    this.OnAnswer(bucket);
    for (const gone of ['全鸡桶', '全鸡桶圈', '人参水']) this.part(gone).active = false;
    this.part('人参公鸡').setPosition(bucket.x, bucket.y).active = true;
    soundVerdict(true);
  }

  /** It says what it wants. That was of no use. */
  private wish(name: keyof typeof WISHES): false {
    this.write(this.part(name), WISHES[name]);
    return false;
  }

  private flex(athlete: Node): void {
    const arm = athlete.child('手臂');
    let rise = 0;
    const prop = this.prop(athlete, {
      held: () => void (rise = 0),
      moved: (_x, _y, { dy }) => void (rise += Math.max(0, dy)),
      missed: () => {
        if (!arm.active && rise > LIFT) fadeIn(arm, 0.2);
        else if (arm.active && rise < LIFT) {
          this.OnAnswer(athlete);
          prop.retire();
        } else if (!arm.active) this.wish('肱二头肌');
      },
    });
  }

  // ---- Horse, shark and sock

  private lead(animal: Node, tap?: () => false): void {
    const prop = this.prop(animal, {
      drag: true,
      tap,
      missed: () => {
        if (this.pair) this.joinThird(animal, this.pair.carrier, this.pair.missing);
        else if (this.pairUp(animal)) return;
        prop.goHome();
      },
    });
  }

  private pairUp(animal: Node): boolean {
    const [partner, missing] = [SOCK, HORSE, SHARK]
      .filter((name) => name !== animal.name)
      .map((name) => this.part(name))
      .sort((a, b) => distance(animal, a) - distance(animal, b)) as [Node, Node];
    const gap = distance(animal, partner);
    if (gap >= NEAR || gap === distance(animal, missing)) return false;

    animal.child('样子').active = false;
    soundVerdict(true);
    const both = this.part('马鲨鸡图');
    animal.addChild(both).setPosition(0, 0).active = true;
    for (const look of LOOKS[missing.name]!) both.child(look).active = true;
    this.pair = { carrier: animal, missing };
    if (unfound(partner)) this.sockSpent = true;
    else partner.active = false;
    const [dx, dy] = ASIDE[animal.name]![partner.name]!;
    animal.setPosition(animal.x + dx, animal.y + dy);
    this.write(animal, MISSING[missing.name]!);
    this.unring();
    return true;
  }

  private joinThird(released: Node, carrier: Node, missing: Node): void {
    if (!carrier.active || distance(carrier, missing) >= NEAR) return;
    this.part('马鲨鸡').setPosition(released.x + (missing.name === SOCK ? 250 : 0), released.y).active = true;
    carrier.active = false;
    missing.active = unfound(missing);
    this.unring();
    soundVerdict(true);
    this.write(this.part('马鲨鸡'), '对，就是这个力道！');
  }
  /** No ring stays around the place of a sock that has gone. */
  private unring(): void {
    if (!this.part(SOCK).active) this.part(`${SOCK}圈`).active = false;
  }
}
