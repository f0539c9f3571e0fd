import { distance, type Node } from '#engine';
import { beat } from '#script/view/base/moves.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/forms.ts';
import type { PropRule } from '#script/view/kinds/FindPicture/Prop.ts';

/** Where the hawthorns sit on the skewer. */
const SKEWER = [
  [-572, 164],
  [-580, 184],
  [-586, 206],
] as const;
/** A potato is in slices after more moves at the peeler than this. */
const STROKES = 50;

/** A pedlar's cart: three of its snacks have yet to be made. */
export class Level_137 extends Level_215 {
  protected override setUp(): void {
    this.pass('爆米花机', '削土豆点', '山楂');
    this.part('泡泡糖')
      .child('泡泡')
      .run(beat(1, 1, 0));
    for (const name of ['薯片', '冰糖葫芦'])
      this.part(name).once('found', (snack: Node) => void (snack.active = false));
    this.popcorn();
    this.crisps();
    this.candiedHaws();
  }

  private popcorn(): void {
    const [corn, machine] = [this.part('一盘玉米1'), this.part('爆米花机')];
    const load = (full: boolean): void => {
      machine.child('加热').active = full;
      machine.child('空着').active = !full;
    };
    const bang = (): void => {
      load(false);
      this.PlaySound('爆米花');
      machine.child('炸开').active = true;
      this.scheduleOnce(() => {
        machine.child('炸开').active = false;
        this.part('爆米花').active = true;
      }, 1.5);
    };
    let used = false;
    this.ingredient(corn, '一盘玉米', {
      missed: () => {
        if (used || distance(corn, machine) >= 200) return;
        used = true;
        load(true);
        machine.child('加热').once('touchend', bang);
      },
    });
  }

  private crisps(): void {
    const [potato, peeler] = [this.part('土豆1'), this.part('削土豆点')];
    let strokes = 0;
    const peel = (near: boolean): void => {
      if (!peeler.active) return;
      strokes = near ? strokes + 1 : 0;
      peeler.child('碎屑').active = near;
      if (strokes <= STROKES) return;
      peeler.active = false;
      this.part('薯片').active = true;
    };
    const isThere = (): boolean => distance(potato, peeler) < 200;
    const rule: PropRule = {
      moved: () => peel(isThere()),
      missed: () => peeler.active && isThere() && this.write(peeler, '别停，来回多蹭几下！'),
    };
    this.ingredient(potato, '土豆', rule, () => peel(false));
  }

  private candiedHaws(): void {
    const [sugar, spot, stick] = [this.part('棒棒糖1'), this.part('削土豆点'), this.part('竹签')];
    const skewered: Node[] = [];
    const place = (): void =>
      skewered.forEach((haw, i) => {
        const [x, y] = SKEWER[i]!;
        haw.setPosition(x, y);
      });
    const ask = (): void => this.write(stick, '还差一层糖！');
    spot.on('touchstart', () => skewered.length || this.write(spot, '拿山楂来串，拿土豆来削！'), this);
    const dip = (): void => {
      for (const thing of [stick, ...skewered]) thing.active = false;
      this.part('冰糖葫芦').active = true;
    };
    for (let i = 1; i <= 5; i++) {
      const haw = this.part(`山楂${i}`);
      const skewer = (): void => {
        skewered.push(haw);
        place();
        if (skewered.length < SKEWER.length) return;
        stick.active = true;
        ask();
      };
      this.ingredient(haw, '山楂', {
        drop: { on: spot, within: 100, when: () => skewered.length < SKEWER.length, do: skewer },
      });
    }
    this.ingredient(sugar, '棒棒糖', {
      missed: () => {
        if (distance(sugar, spot) < 100 && skewered[2]?.active) dip();
      },
    });
    // Or the full stick goes to the sugar.
    this.prop(stick, {
      moved: (dx, dy) => {
        for (const haw of skewered) haw.setPosition(haw.x + dx, haw.y + dy);
      },
      drop: { on: sugar, do: dip },
      missed: () => {
        place();
        ask();
      },
    });
  }

  /** Tapped, it counts as that answer; dragged, it goes by the rule and back to its place. Its child shows while it is held. */
  private ingredient(thing: Node, answer: string, rule: PropRule, putBack?: () => void): void {
    const hold = (held: boolean): void => {
      for (const picture of thing.children) picture.active = held;
      if (!held) putBack?.();
    };
    const prop = this.prop(thing, {
      ...rule,
      drag: true,
      lifts: true,
      back: true,
      held: () => hold(true),
      tap: () => {
        this.OnAnswer(this.part(answer));
        hold(false);
        prop.goHome();
      },
      missed: () => {
        rule.missed?.();
        hold(false);
      },
    });
  }
}
