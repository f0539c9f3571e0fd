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
  turnTo,
} from '#engine';

const JITTER = [
  [2.5, 3.5], [-3, 3.5], [-6.5, 1.5], [1.5, -3], [-2.5, 2.5], [1, -4], [-4, -5], [1.5, 5], [0, 0],
] as const; // biome-ignore format: one move after another

/** Trembles and comes to rest where it was: `lock.run(shake())`. Each of its nine moves takes `step` seconds, and goes `reach` times as far. */
export const shake = (step = 0.04, reach = 1): Action => ({
  seconds: step * JITTER.length,
  begin: (node) =>
    sequence(...JITTER.map(([dx, dy]) => moveTo(step, node.x + dx * reach, node.y + dy * reach))).begin(node),
});

/** Swells three times in 0.6 s, as a door does at which somebody knocks. */
export const pulses = (): Action => repeat(3, sequence(scaleTo(0.1, 1.1), scaleTo(0.1, 1)));

/** Swells and shrinks for ever, each in so many seconds: `heart.run(beat(0.2, 1.3))`. */
export const beat = (seconds: number, to: number, back = 1): Action =>
  forever(sequence(scaleTo(seconds, to), scaleTo(seconds, back)));

/** Says no. */
export const shakeHead = (): Action => sequence(turnTo(0.05, 7), turnTo(0.1, -7), turnTo(0.1, 5), turnTo(0.05, 0));

/** Swells and is itself again, as somebody does who has been caught: `rabbit.run(startle())`. Also twice at once. */
export const startle = (): Action =>
  timed(0.26, (node) => {
    let swollen = 0;
    return (k) => {
      const more = 0.14 * Math.sin(Math.PI * k) - swollen;
      node.setScale(node.scaleX + more, node.scaleY + more);
      swollen += more;
    };
  });

/** How each node is coming or going, and what must be put right if that is cut short. */
const passing = new WeakMap<Node, { run: Running; settle(): void }>();

/** Lets a node come or go: the last word counts. */
function pass(node: Node, action: Action, settle = (): void => {}): void {
  passing.set(node, { run: node.run(action), settle });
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

/** Shows a node that was hidden, little by little. */
export function fadeIn(node: Node, seconds: number): void {
  interrupt(node);
  node.active = true;
  node.opacity = 0;
  pass(node, fadeTo(seconds, 255));
}

/** Takes a node away, little by little. */
export function fadeOut(node: Node, seconds: number): void {
  interrupt(node);
  // On a hidden node the fade would wait, and take it away when it is next shown.
  if (node.active) pass(node, sequence(fadeTo(seconds, 0), hide()));
}

/** Brings a node that was hidden to light with a spring. */
export function popUp(node: Node): void {
  showNow(node);
  const { scale } = node;
  node.setScale(scale * 0.3);
  pass(node, scaleTo(0.3, scale, scale, backOut), () => void node.setScale(scale));
}

/** Shows one child of a node, by its place or name, and hides the others. */
export function showOnly(node: Node, which: number | string): void {
  node.children.forEach((child, i) => void (child.active = i === which || child.name === which));
}
