/** What many debt levels put into the player's hands. */
import { call, hide, moveBy, type Node, repeat, sequence, turnTo, wait } from '#engine';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import type { DebtLevel } from './DebtLevel.ts';

/** A tap finds it. Dragged to where it is of use it is gone, and something better may come of it. */
export function spend(level: DebtLevel, name: string, on: string, use: () => void): void {
  const thing = level.part(name);
  const spent = (): void => {
    thing.destroy();
    use();
  };
  level.carry(name, { tap: () => void level.OnAnswer(thing), drop: { on: level.part(on), do: spent } });
}

/** A rag wipes `disguised` things, which can be found only then. Dropped elsewhere it flies `back`, or is there at once. */
export function rag(level: DebtLevel, name: string, targets: readonly string[], back: number | true = 0.25): void {
  const tool = level.part(name);
  const scrub = repeat(2, sequence(moveBy(0.1, 30, 0), moveBy(0.2, -60, 0), moveBy(0.1, 30, 0)));
  const home = call(() => prop.goHome(0.25));
  const wiped = new Set<Node>();
  const wipe = (thing: Node): void => {
    wiped.add(thing);
    prop.pause(1);
    level.PlaySound('被子摩擦');
    tool.setPosition(thing.x, thing.y).run(scrub, home);
    fadeOut(thing.child('前'), 0.5);
    fadeIn(thing.child('后'), 0.5);
    level.scheduleOnce(() => unlock(thing), 0.5);
  };
  const drop = targets
    .map((target) => level.part(target))
    .map((on) => ({ on, again: true, when: () => !wiped.has(on), do: () => wipe(on) }));
  const prop = level.carry(name, { back, drop });
}

/** A `disguised` thing can be found from now on. */
export function unlock(thing: Node): void {
  const ring = thing.child('Circle');
  ring.active = false;
  ring.opacity = 255;
}

/** Something heavy that gives way, once, to a push of more than 80 px. */
export function slide(level: DebtLevel, name: string, way: 'left' | 'right', gives: (thing: Node) => void): void {
  const pushed = (): void => {
    prop.retire();
    gives(level.part(name));
  };
  const prop = level.carry(name, { drag: false, swipe: { way, over: 80, do: pushed } });
}

/**
 * What a tap does to a drawer or a cabinet in the states 0 (shut) and 1 (open). What lies in it shows while it is open, until
 * it is taken.
 */
export function box(level: DebtLevel, name: string, inside: readonly string[]): () => void {
  const node = level.part(name);
  const things = inside.map((thing) => level.part(thing));
  return () => {
    const opens = !node.children[1]?.active;
    showOnly(node, Number(opens));
    for (const thing of things) if (thing.isValid) thing.active = opens && !thing.child('Circle').active;
  };
}

/** Somebody who has been hit sees stars for a while: his child "眩晕". */
export function daze(who: Node, seconds = 2): void {
  const stars = who.child('眩晕');
  stars.stop();
  stars.active = true;
  stars.run(wait(seconds), hide());
}

/** The whole picture shakes: something large has come down. */
export function quake({ showMask }: DebtLevel): void {
  showMask.run(...[20, -20, 0, 10, -10, 0].map((angle, i) => turnTo(i % 3 === 1 ? 0.12 : 0.06, angle)));
}
