/** What many debt levels put into the player's hands. */
import { call, moveBy, type Node, quadIn, quadOut, repeat, sequence, turnTo, wait } from '#engine';
import { fadeIn, fadeOut, showOnly } from '#script/view/moves.ts';
import type { DebtLevel } from './DebtLevel.ts';

/**
 * A thing that a tap takes. Where it is of use elsewhere it can also be dragged there, and is gone then.
 */
export function take(level: DebtLevel, name: string, on?: string, use: () => void = () => {}): void {
  const thing = level.part(name);
  const tap = (): void => void level.find(thing);
  if (!on) return void level.prop(thing, { tap });
  const spend = (): void => {
    thing.destroy();
    use();
  };
  level.prop(thing, { tap, drag: true, drop: { on: level.part(on), do: spend }, back: 0.25 });
}

/** What a hammer hits, how that sounds, and what comes of it. What is hidden cannot be hit. */
export type Blow = readonly [on: string, sound: string, does: () => void];

/** A hammer strikes what it is dropped on, and flies home. Its anchor is the end of its handle. */
export function hammer(level: DebtLevel, name: string, blows: readonly Blow[]): void {
  const tool = level.part(name);
  const strike = ([on, sound, does]: Blow): void => {
    const { x, y } = level.part(on);
    const land = (): void => {
      level.voice.effect(sound);
      does();
    };
    prop.pause(1);
    tool.setPosition(x + tool.width * 0.95, y); // so that the head comes down on it
    tool.run(turnTo(0.3, 40, quadOut), turnTo(0.1, -45, quadIn), call(land), wait(0.2), turnTo(0.15, 0));
    level.scheduleOnce(() => prop.goHome(0.25), 0.75);
  };
  const drop = blows.map((blow) => ({ on: level.part(blow[0]), again: true, do: () => strike(blow) }));
  const prop = level.prop(tool, { drag: true, back: 0.25, drop });
}

/** A rag wipes dirty things, and the clean ones show in their place. */
export function rag(level: DebtLevel, name: string, cleans: Readonly<Record<string, string>>): void {
  const tool = level.part(name);
  const scrub = repeat(2, sequence(moveBy(0.1, 30, 0), moveBy(0.2, -60, 0), moveBy(0.1, 30, 0)));
  const wipe = (dirty: Node, clean: Node): void => {
    level.voice.effect('被子摩擦');
    prop.pause(1.1);
    tool.setPosition(dirty.x, dirty.y);
    tool.run(
      scrub,
      call(() => prop.goHome(0.25)),
    );
    fadeOut(dirty, 0.5);
    fadeIn(clean, 0.5);
  };
  const drop = Object.entries(cleans).map(([dirty, clean]) => {
    const on = level.part(dirty);
    return { on, again: true, do: () => wipe(on, level.part(clean)) };
  });
  const prop = level.prop(tool, { drag: true, back: 0.25, drop });
}

/** A thing that looks all right (state 0). The first tap shows what is wrong with it (state 1), the second one finds it. */
export function fixture(level: DebtLevel, name: string, sound: string, reveal: (thing: Node) => void = () => {}): void {
  let wrong = false;
  level.button(name, (thing) => {
    if (wrong) return void level.find(thing);
    wrong = true;
    showOnly(thing, 1);
    level.voice.effect(sound);
    reveal(thing);
  });
}

/** A drawer or a cabinet, in the states 0 (shut) and 1 (open). What lies in it shows while it is open, until it is taken. */
export function box(level: DebtLevel, name: string, inside: readonly string[]): void {
  const things = inside.map((thing) => level.part(thing));
  let open = false;
  level.button(name, (node) => {
    open = !open;
    showOnly(node, Number(open));
    for (const thing of things) thing.active = open && thing.isValid && !thing.child('Circle').active;
  });
}
