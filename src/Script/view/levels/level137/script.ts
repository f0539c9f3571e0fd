/*
 * Runs the three snacks of level 137 that the player makes from wares on the cart. Each recipe
 * registers its loose pieces through ingredient, which makes them draggable and also lets a tap
 * count as finding the basket they came from. A recipe decides by distance, while the piece is
 * moved or when it is let go, and ends by switching on a hidden snack that can then be found.
 * Progress lives in local variables of each recipe, so it starts afresh whenever setUp runs.
 */
import { distance, type Node } from '#engine';
import { beat } from '#script/view/base/moves.ts';
import type { PropRule } from '#script/view/kinds/FindPicture/Prop.ts';
import { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';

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
    this.ignoreTaps('爆米花机', '削土豆点', '山楂');
    this.preventMiss('爆米花机');
    this.part('泡泡糖')
      .child('泡泡')
      .run(beat(1, 1, 0));
    // Once found, these two disappear from the cart.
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
      // The popcorn appears only when the burst goes away, 1.5 seconds later.
      this.scheduleOnce(() => {
        machine.child('炸开').active = false;
        this.part('爆米花').active = true;
      }, 1.5);
    };
    let used = false;
    this.ingredient(corn, '一盘玉米', {
      missed: () => {
        // The flag is never cleared, so the machine takes one cob, and only one let go less than
        // 200 away.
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
      // Once the crisps are made the peeler is gone, and later moves or put-backs change nothing.
      if (!peeler.active) return;
      // Strokes must follow each other: one move at 200 or more, or letting go, starts again from
      // 0. The 50th still returns below and the 51st makes the crisps.
      strokes = near ? strokes + 1 : 0;
      peeler.child('碎屑').active = near;
      if (strokes <= STROKES) return;
      peeler.active = false;
      this.part('薯片').active = true;
    };
    this.ingredient(potato, '土豆', { moved: () => peel(distance(potato, peeler) < 200) }, () => peel(false));
  }

  private candiedHaws(): void {
    const [sugar, spot] = [this.part('棒棒糖1'), this.part('削土豆点')];
    const skewered: Node[] = [];
    for (let i = 1; i <= 5; i++) {
      const haw = this.part(`山楂${i}`);
      const skewer = (): void => {
        // The length is read before the push, so it is the next free place; the drop's condition
        // keeps it below 3.
        const [x, y] = SKEWER[skewered.length]!;
        haw.setPosition(x, y);
        skewered.push(haw);
      };
      this.ingredient(haw, '山楂', {
        drop: { on: spot, within: 100, when: () => skewered.length < SKEWER.length, do: skewer },
      });
    }
    this.ingredient(sugar, '棒棒糖', {
      missed: () => {
        // With fewer than three berries there is no third one and the sugar is refused. After the
        // snack is made the third is inactive, so sugar cannot make it again.
        if (distance(sugar, spot) >= 100 || !skewered[2]?.active) return;
        for (const haw of skewered) haw.active = false;
        this.part('冰糖葫芦').active = true;
      },
    });
  }

  /** Tapped, it counts as that answer; dragged, it goes by the rule and back to its place. Its child shows while it is held. */
  private ingredient(thing: Node, answer: string, rule: PropRule, putBack?: () => void): void {
    const hold = (held: boolean): void => {
      for (const picture of thing.children) picture.active = held;
      if (!held) putBack?.();
    };
    // The rule is spread first, so the wrappers here win over its own missed, which is then called
    // while the distance can still be measured and before the piece is hidden.
    const prop = this.prop(thing, {
      ...rule,
      drag: true,
      lifts: true,
      back: true,
      pressed: () => hold(true),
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
