/** The right moves of a level: noted while its walkthrough plays, and made again in any order. */
import { game, Node, FRAMES_A_SECOND as RATE, type Vec2 } from '#engine';
import { Hand } from './hand.ts';
import type { Player, Target } from './player.ts';
import { type Run, walkOf } from './run.ts';
import { onScreen, see } from './sight.ts';

const MOVES: readonly PropertyKey[] = [
  'tap',
  'doubleTap',
  'hold',
  'drag',
  'swipe',
  'pinch',
  'type',
] satisfies (keyof Player)[];
/** What may fail besides, and makes no sense in another order. */
const STEPS: readonly PropertyKey[] = [
  'bringIntoView',
  'down',
  'move',
  'up',
  'waitFor',
  'ready',
] satisfies (keyof Player)[];

/** One move of a walkthrough: what the hand does, and with what. */
export type Move = readonly [does: PropertyKey, ...targets: unknown[]];

/** A place beside a target, wherever that is when the move is made. It may be nowhere until then. */
class Beside implements Vec2 {
  constructor(
    private readonly hand: Hand,
    readonly way: readonly [target: Target, dx: number, dy: number],
  ) {}
  get x(): number {
    return this.hand.beside(...this.way).x;
  }
  get y(): number {
    return this.hand.beside(...this.way).y;
  }
}

/** Is what a move begins with to be seen? */
export function isThere(hand: Hand, [, what]: Move): boolean {
  const thing = what instanceof Beside ? what.way[0] : what;
  return typeof thing !== 'string' || hand.sees(thing);
}

/** Makes a move as a player would, who first brings what he needs into view. */
export async function make(hand: Hand, [does, ...targets]: Move): Promise<void> {
  const [first, ...others] = targets;
  // By way of other places a drag finds to its end itself.
  if (others.length === 1 && isFar(hand, others[0])) await hand.turnTo(others[0]);
  await hand.bringIntoView(first as Target).catch(() => {});
  const now = targets.map((target) => (target instanceof Beside ? hand.beside(...target.way) : target));
  await Reflect.get(hand, does).apply(hand, now);
}
const isFar = (hand: Hand, target: unknown): target is string | Node => {
  const isThing = target instanceof Node || (typeof target === 'string' && hand.sees(target));
  return isThing && !onScreen(game, hand.level.toWorld(hand.beside(target, 0, 0)));
};

interface Manner {
  /** Seconds after which it gives a move up. */
  patience?: number;
  /** So many moves at the beginning it leaves out. */
  skip?: number;
  /** Gets all moves, in their order. */
  moves?: Move[];
}

/** Follows the walkthrough as far as that goes. Tells what could not be done. */
export async function follow(
  run: Run,
  id: number,
  { patience = 5, skip = 0, moves = [] }: Manner = {},
): Promise<string[]> {
  const hand = new Hand(run);
  const failed: string[] = [];
  hand.patience = patience;
  await (await walkOf(id))(stubborn(hand, moves, failed, skip)).catch((e: Error) => failed.push(e.message));
  for (let seconds = 0; seconds < 30 && !run.won(); seconds++) await hand.wait(1);
  return failed;
}

/**
 * Taps what lies in front of that thing; of one that is hidden it makes the last moves again, the latest first, until it
 * shows. False when that was not the trouble, or does not help.
 */
async function uncover(hand: Hand, thing: unknown, moves: readonly Move[]): Promise<boolean> {
  if (typeof thing !== 'string') return false;
  if (hand.sees(thing)) {
    const sight = see(game, hand.find(thing));
    if (!('cover' in sight) || !sight.cover) return false;
    return hand.tap(sight.cover).then(
      () => true,
      () => false,
    );
  }
  const { patience } = hand;
  hand.patience = 0;
  for (const move of moves.toReversed()) {
    await make(hand, move).catch(() => game.world.touches.cancel());
    await hand.wait(0.5);
    if (hand.sees(thing)) break;
  }
  hand.patience = patience;
  return hand.sees(thing);
}

/** A hand that goes on when something cannot be done. */
const stubborn = (hand: Hand, moves: Move[], failed: string[], skip: number): Player =>
  new Proxy(hand, {
    get(_, key) {
      if (key === 'beside') return (...way: Beside['way']) => new Beside(hand, way);
      const does = Reflect.get(hand, key);
      if (typeof does !== 'function') return does;
      const isMove = MOVES.includes(key);
      const act = async (...args: unknown[]): Promise<void> => {
        const skipped = moves.length < skip;
        if (isMove) moves.push([key, ...args.map((a) => (a instanceof Node ? a.name : a))]); // it has other nodes next time
        if (skipped) return;
        const attempt = (): Promise<void> => (isMove ? make(hand, [key, ...args]) : does.apply(hand, args));
        try {
          await attempt().catch(async (error) => {
            if (!isMove || !(await uncover(hand, args[0], moves.slice(-6, -1)))) throw error;
            await attempt();
          });
        } catch (error) {
          game.world.touches.cancel(); // it may have given up on the way
          if (failed.push((error as Error).message) > 100) throw error; // it may try for ever
        }
      };
      if (key === 'wait') return (seconds: number) => hand.wait(moves.length < skip ? 1 / RATE : seconds);
      return isMove || STEPS.includes(key) ? act : does.bind(hand);
    },
  });
