/** What many debt levels put into the player's hands. */
import { backOut, call, moveBy, type Node, quadIn, quadOut, repeat, scaleTo, sequence, turnTo, wait } from '#engine';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import type { DebtLevel } from './DebtLevel.ts';

/** A tap finds it. Dragged to where it is of use it is gone, and something better may come of it. */
export function spend(level: DebtLevel, name: string, on: string, use: () => void): void {
  const thing = level.part(name);
  const spent = (): void => {
    thing.destroy();
    use();
  };
  level.prop(thing, {
    tap: () => void level.find(thing),
    drag: true,
    drop: { on: level.part(on), do: spent },
    back: 0.25,
  });
}

/** What comes of a blow. */
interface Blow {
  sound: string;
  /** The hammer is so many times as large as usual: it hurts more. */
  size?: number;
  /** People can be hit as often as one likes. */
  again?: boolean;
  does(): void;
}

/**
 * A hammer strikes what it is dropped on: the first of these that is shown there and has not been hit yet. Then it flies home.
 * Its anchor is the end of its handle.
 */
export function hammer(level: DebtLevel, name: string, blows: Readonly<Record<string, Blow>>): void {
  const tool = level.part(name);
  const strike = ({ x, y }: Node, { sound, size = 1, does }: Blow): void => {
    const land = (): void => {
      level.voice.effect(sound);
      does();
    };
    prop.pause(1);
    tool.setPosition(x + tool.width * size * 0.95, y); // so that the head comes down on it
    tool.run(scaleTo(0.2, size, size, backOut), wait(0.4), scaleTo(0.15, 1));
    tool.run(turnTo(0.3, 40, quadOut), turnTo(0.1, -45, quadIn), call(land), wait(0.2), turnTo(0.15, 0));
    level.scheduleOnce(() => prop.goHome(0.25), 0.75);
  };
  const drop = Object.entries(blows).map(([target, blow]) => {
    const on = level.part(target);
    let hit = false;
    const once = (): void => {
      hit = !blow.again;
      strike(on, blow);
    };
    return { on, again: true, when: () => !hit, do: once };
  });
  const prop = level.prop(tool, { drag: true, back: 0.25, drop });
}

/** A rag wipes dirty things, and the clean ones show in their place. Dropped elsewhere it flies `back`, or is there at once. */
export function rag(
  level: DebtLevel,
  name: string,
  cleans: Readonly<Record<string, string>>,
  back: number | true = 0.25,
): void {
  const tool = level.part(name);
  const scrub = repeat(2, sequence(moveBy(0.1, 30, 0), moveBy(0.2, -60, 0), moveBy(0.1, 30, 0)));
  const home = call(() => prop.goHome(0.25));
  const drop = Object.entries(cleans).map(([dirty, clean]) => {
    const on = level.part(dirty);
    const wipe = (): void => {
      level.voice.effect('被子摩擦');
      prop.pause(1.1);
      tool.setPosition(on.x, on.y);
      tool.run(scrub, home);
      fadeOut(on, 0.5);
      fadeIn(level.part(clean), 0.5);
    };
    return { on, again: true, do: wipe };
  });
  const prop = level.prop(tool, { drag: true, back, drop });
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
    for (const thing of things) if (thing.isValid) thing.active = open && !thing.child('Circle').active;
  });
}

/** The whole picture shakes: something large has come down. */
export function quake({ showMask }: DebtLevel): void {
  showMask.run(...[20, -20, 0, 10, -10, 0].map((angle, i) => turnTo(i % 3 === 1 ? 0.12 : 0.06, angle)));
}
