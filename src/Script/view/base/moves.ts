/** Small moves that many levels make. */
import {
  type Action,
  backOut,
  fadeTo,
  forever,
  hide,
  moveTo,
  type Node,
  type Running,
  repeat,
  scaleTo,
  sequence,
  timed,
  type Vec2,
  wait,
} from '#engine';

const JITTER = [
  [2.5, 3.5], [-3, 3.5], [-6.5, 1.5], [1.5, -3], [-2.5, 2.5], [1, -4], [-4, -5], [1.5, 5], [0, 0],
] as const; // biome-ignore format: one move after another

/** Where nodes that tremble come to rest, and where they are just now. */
const trembling = new WeakMap<Node, { rest: Vec2; now: Vec2 }>();

/** Ends a node's trembling and beckoning, and tells where it lies. */
export function calm(node: Node): Vec2 {
  settle(node, PLACE);
  const last = trembling.get(node);
  if (last && last.now.x === node.x && last.now.y === node.y) node.setPosition(last.rest.x, last.rest.y);
  trembling.delete(node);
  return { x: node.x, y: node.y };
}

/**
 * Trembles and comes to rest where it was, however often: `lock.run(shake())`. Each of its nine moves takes `step` seconds,
 * and goes `reach` times as far.
 */
export const shake = (step = 0.04, reach = 1): Action => ({
  seconds: step * JITTER.length,
  begin(node) {
    const rest = calm(node);
    const moves = JITTER.map(([dx, dy]) => moveTo(step, rest.x + dx * reach, rest.y + dy * reach));
    const [tremble, clock] = [sequence(...moves).begin(node), wait(step * JITTER.length).begin(node)];
    const mine = { rest, now: rest };
    trembling.set(node, mine);
    return (dt) => {
      if (trembling.get(node) === mine) tremble(dt);
      mine.now = { x: node.x, y: node.y };
      return clock(dt);
    };
  },
});

/** Swells three times in 0.6 s, as a door does at which somebody knocks. */
export const pulses = (): Action => repeat(3, sequence(scaleTo(0.1, 1.1), scaleTo(0.1, 1)));

/** Swells and shrinks for ever, each in so many seconds: `heart.run(beat(0.2, 1.3))`. */
export const beat = (seconds: number, to: number, back = 1): Action =>
  forever(sequence(scaleTo(seconds, to), scaleTo(seconds, back)));

/** A small move: how the node stood after it, and how to take back what is left of it. */
interface Surge {
  stood: string;
  undo(): void;
}
/** What small moves change. `stands` shows whether anybody else has changed it since the `last` of them. */
const trait = (stands: (node: Node) => string) => ({ stands, last: new WeakMap<Node, Surge>() });
const PLACE = trait(({ x, y }) => `${x} ${y}`);
const TURN = trait(({ angle }) => `${angle}`);
const SIZE = trait(({ scaleY }) => `${scaleY}`);

/** Takes back what is left of a small move, if nobody else has changed the node since. */
function settle(node: Node, { stands, last }: ReturnType<typeof trait>): void {
  const surge = last.get(node);
  if (surge?.stood === stands(node)) surge.undo();
}

/** Adds to what a node is like, along a wave that ends where it began. The next one takes back what is left of one cut short. */
const surge = (
  seconds: number,
  what: ReturnType<typeof trait>,
  wave: (k: number) => number,
  add: (node: Node, more: number) => void,
): Action =>
  timed(seconds, (node) => {
    settle(node, what);
    let added = 0;
    let isOver = false;
    const mine: Surge = {
      stood: what.stands(node),
      undo() {
        add(node, -added);
        isOver = true;
      },
    };
    what.last.set(node, mine);
    return (k) => {
      if (isOver) return;
      const more = (k === 1 ? 0 : wave(k)) - added;
      add(node, more);
      added += more;
      mine.stood = what.stands(node);
    };
  });

/** Comes so far that way and goes back: it wants to be pulled there. */
export const beckon = (dx: number, dy: number): Action =>
  surge(
    0.6,
    PLACE,
    (k) => Math.sin(Math.PI * k),
    (node, more) => void node.setPosition(node.x + dx * more, node.y + dy * more),
  );

/** Says no, and stands as before. */
export const shakeHead = (): Action =>
  surge(
    0.3,
    TURN,
    (k) => (3 * k - 7) * Math.sin(3 * Math.PI * k),
    (node, more) => void (node.angle += more),
  );

/** Swells and is itself again, as somebody does who has been caught: `rabbit.run(startle())`. */
export const startle = (): Action =>
  surge(
    0.26,
    SIZE,
    (k) => 0.14 * Math.sin(Math.PI * k),
    (node, more) => void node.setScale(node.scaleX + more * Math.sign(node.scaleX), node.scaleY + more),
  );

/** How each node is coming or going, and what must be put right if that is cut short. */
const passing = new WeakMap<Node, { run: Running; comes: boolean; settle(): void }>();

/** Lets a node come or go: the last word counts. */
function pass(node: Node, comes: boolean, action: Action, settle = (): void => {}): void {
  passing.set(node, { run: node.run(action), comes, settle });
}
function interrupt(node: Node): void {
  const last = passing.get(node);
  if (!last || last.run.done) return;
  last.run.stop();
  last.settle();
}

/** Shows a node at once and whole, also one that has faded or is fading out. */
export function showNow(node: Node): void {
  interrupt(node);
  node.opacity = 255;
  node.active = true;
}

/** Who is still coming is there at once. Who is leaving goes on leaving. */
export function arrive(node: Node): void {
  const last = passing.get(node);
  if (last?.comes && !last.run.done) showNow(node);
}

/** Shows a node that was hidden, little by little. */
export function fadeIn(node: Node, seconds: number): void {
  interrupt(node);
  node.active = true;
  node.opacity = 0;
  pass(node, true, fadeTo(seconds, 255));
}

/** Takes a node away, little by little. */
export function fadeOut(node: Node, seconds: number): void {
  interrupt(node);
  // On a hidden node the fade would wait, and take it away when it is next shown.
  if (node.active) pass(node, false, sequence(fadeTo(seconds, 0), hide()));
}

/** Brings a node that was hidden to light with a spring. */
export function popUp(node: Node): void {
  showNow(node);
  const { scale } = node;
  node.setScale(scale * 0.3);
  pass(node, true, scaleTo(0.3, scale, scale, backOut), () => void node.setScale(scale));
}

/** Shows one child of a node, by its place or name, and hides the others. */
export function showOnly(node: Node, which: number | string): void {
  node.children.forEach((child, i) => void (child.active = i === which || child.name === which));
}
