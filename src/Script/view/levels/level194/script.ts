import { distance, type Node } from '#engine';
import { fadeIn } from '#script/view/base/moves.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

const [SOCK, HORSE, SHARK] = ['鸡爪袜', '马', '鲨鱼'] as const;
/** Two things that are closer become one. */
const NEAR = 100;
/** A finger that rises further has lifted the arm. */
const LIFT = 15;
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
    this.ignoreTaps('人参水', '马鲨鸡图', '全鸡桶圈', '鸡爪袜圈');
    this.foundInPlace('全鸡桶', (bucket) => this.haul(bucket));
    this.foundInPlace(SOCK, (sock) => {
      if (this.sockSpent) this.prop(sock, {});
      else this.lead(sock);
    });
    for (const name of [HORSE, SHARK]) this.lead(this.part(name));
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
    const [rooster, broth] = [bucket.child('探头'), this.part('人参水')];
    const stew = (): void => {
      bucket.active = broth.active = false;
      this.part('人参公鸡').setPosition(bucket.x, bucket.y).active = true;
      soundVerdict(true);
    };
    this.prop(bucket, {
      drag: true,
      back: true,
      pressed: () => void (rooster.active = true),
      missed: () => void (rooster.active = false),
      drop: { on: broth, within: NEAR, do: stew },
    });
  }

  private flex(athlete: Node): void {
    const arm = athlete.child('手臂');
    let rise = 0;
    const prop = this.prop(athlete, {
      pressed: () => void (rise = 0),
      moved: (_x, _y, { dy }) => void (rise += Math.max(0, dy)),
      missed: () => {
        if (!arm.active && rise > LIFT) fadeIn(arm, 0.2);
        else if (arm.active && rise < LIFT) {
          this.OnAnswer(athlete);
          prop.disable();
        }
      },
    });
  }

  // ---- Horse, shark and sock

  private lead(animal: Node): void {
    const prop = this.prop(animal, {
      drag: true,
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
    return true;
  }

  private joinThird(released: Node, carrier: Node, missing: Node): void {
    if (!carrier.active || distance(carrier, missing) >= NEAR) return;
    this.part('马鲨鸡').setPosition(released.x + (missing.name === SOCK ? 250 : 0), released.y).active = true;
    carrier.active = false;
    missing.active = unfound(missing);
    soundVerdict(true);
  }
}
