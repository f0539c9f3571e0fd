/** What many debt levels put into the player's hands. */
import {
  call,
  FrameAnimation,
  hide,
  moveBy,
  type Node,
  repeat,
  sequence,
  turnBy,
  turnTo,
  type Vec2,
  wait,
  within,
} from '#engine';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import type { DebtLevel } from './DebtLevel.ts';

/** Where a thing can be used up, what comes of it, and whether it is of use there just now. */
type Use = readonly [on: string, use: () => void, when?: () => boolean];

/** A tap finds it. Dragged to where it is of use it is gone, and something better may come of it. */
export function spend(level: DebtLevel, name: string, ...uses: readonly Use[]): void {
  const thing = level.part(name);
  const drop = uses.map(([on, use, when]) => ({
    on: level.part(on),
    ...(when && { when }),
    do: () => {
      thing.destroy();
      use();
    },
  }));
  level.carry(name, { tap: () => void level.OnAnswer(thing), drop });
}

/** One place that a rag can wipe, once. */
export interface Wipe {
  /** The rag works so far above its middle. */
  above?: number;
  /** What happens as it begins, and when it is done. */
  begins?(thing: Node): void;
  ends?(thing: Node): void;
}

/** A rag scrubs what it is dropped on for 0.8 s, and flies home. Dropped elsewhere it flies `back`, or is there at once. */
export function wiper(
  level: DebtLevel,
  name: string,
  places: Readonly<Record<string, Wipe>>,
  back: number | true = 0.25,
): void {
  const tool = level.part(name);
  const scrub = repeat(2, sequence(moveBy(0.1, 30, 0), moveBy(0.2, -60, 0), moveBy(0.1, 30, 0)));
  const wiped = new Set<Node>();
  const wipe = (thing: Node, { above = 0, begins, ends }: Wipe): void => {
    const finish = (): void => {
      prop.goHome(0.25);
      ends?.(thing);
    };
    wiped.add(thing);
    prop.pause(1);
    level.PlaySound('被子摩擦');
    tool.setPosition(thing.x, thing.y + above).run(scrub, call(finish));
    begins?.(thing);
  };
  const drop = Object.entries(places).map(([place, how]) => {
    const on = level.part(place);
    return { on, again: true, when: () => !wiped.has(on), do: () => wipe(on, how) };
  });
  const prop = level.carry(name, { back, drop });
}

/** A rag under which `disguised` things show while it wipes. They can be found only then. */
export function rag(level: DebtLevel, name: string, targets: readonly string[], back: number | true = 0.25): void {
  const begins = (thing: Node): void => {
    blend(thing);
    level.scheduleOnce(() => makeFindable(thing), 0.5);
  };
  wiper(level, name, Object.fromEntries(targets.map((target) => [target, { begins }])), back);
}

/** A thing's first look fades into its second. */
export function blend({ children }: Node, seconds = 0.5): void {
  const [before, after] = children as [Node, Node];
  fadeOut(before, seconds);
  fadeIn(after, seconds);
}

/** A surface gives way to its rubble, which `clears` after so many seconds, and what lay below comes to light. */
export function giveWay(
  level: DebtLevel,
  [surface, rubble]: readonly [Node, Node],
  below: readonly string[],
  clears?: number,
): void {
  fadeOut(surface, 0.5);
  fadeIn(rubble, 0.5);
  for (const thing of below) level.part(thing).active = true;
  if (clears !== undefined) level.scheduleOnce(() => fadeOut(rubble, 1), clears);
}

/** The cover of a `disguised` thing tilts and fades. What it hid can be found at once. */
export function knockOff(thing: Node): void {
  thing.children[0]?.run(turnTo(0.5, 20));
  blend(thing);
  makeFindable(thing);
}

/** A `disguised` thing can be found from now on. */
export function makeFindable(thing: Node): void {
  const ring = thing.child('Circle');
  if (ring.opacity > 0) return; // it is not locked, and may have been found
  ring.active = false;
  ring.opacity = 255;
}

/** Something heavy that gives way, once, to a push of more than 80 px. Pushed less, or tapped, it leans the way it goes. */
export function slide(level: DebtLevel, name: string, way: 'left' | 'right', gives: (thing: Node) => void): void {
  const pushed = (): void => {
    prop.disable();
    gives(level.part(name));
  };
  const lean = way === 'left' ? 4 : -4;
  const budge = (): void => void level.part(name).run(turnBy(0.08, lean), turnBy(0.16, -lean));
  const prop = level.carry(name, { drag: false, swipe: { way, over: 80, do: pushed }, missed: budge });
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
    for (const thing of things) if (thing.isValid) thing.active = opens && !thing.find('Circle')?.active;
  };
}

/** Is that touch on a button that shows? The magnifying glass may lie over it. */
export const isOn = (touch: Vec2, button: Node): boolean => button.shown && within(touch, button.worldBox());

/** A `box` with one thing in it, which the picture does not see tapped. Once that is found it stays shut. */
export function drawer(level: DebtLevel, name: string, holds: string, tapped?: () => void) {
  const toggle = box(level, name, [holds]);
  const tap = (): void => {
    toggle();
    tapped?.();
  };
  const prop = level.prop(name, { tap });
  const shut = (): void => {
    showOnly(level.part(name), 0);
    level.part(holds).active = false;
  };
  const shutForGood = (): void => {
    prop.disable();
    shut();
  };
  level.part(holds).once('found', shutForGood);
  return { shut, shutForGood };
}

/** A television shows its child "开", and is heard. */
export function switchOn(level: DebtLevel, television: Node): void {
  television.child('开').active = true;
  level.PlaySound('电视');
}

/** Somebody who has been hit sees stars for a while: his child "眩晕". */
export function daze(who: Node, seconds = 2): void {
  const stars = who.child('眩晕');
  stars.stop();
  stars.active = true;
  stars.run(wait(seconds), hide());
}

/** A `blast`, or a node that holds several, goes off and is gone after 0.72 s. */
export function explode(boom: Node, then: () => void = () => {}): void {
  boom.active = true;
  for (const cloud of boom.all(FrameAnimation)) cloud.play('boom');
  boom.run(wait(0.72), call(then), hide());
}

/** The whole picture shakes: something large has come down. */
export function quake({ showMask }: DebtLevel): void {
  showMask.run(...[20, -20, 0, 10, -10, 0].map((angle, i) => turnTo(i % 3 === 1 ? 0.12 : 0.06, angle)));
}
