/** Small moves that many levels make. */
import { type Action, backOut, fadeTo, hide, moveTo, type Node, scaleTo, sequence, timed, turnTo } from '#engine';

const JITTER = [
  [2.5, 3.5], [-3, 3.5], [-6.5, 1.5], [1.5, -3], [-2.5, 2.5], [1, -4], [-4, -5], [1.5, 5], [0, 0],
] as const; // biome-ignore format: one move after another

/** Trembles and comes to rest where it was: `lock.run(shake())`. */
export const shake = (): Action => ({
  seconds: 0.04 * JITTER.length,
  begin: (node) => sequence(...JITTER.map(([dx, dy]) => moveTo(0.04, node.x + dx, node.y + dy))).begin(node),
});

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

/** Shows a node that was hidden, little by little. */
export function fadeIn(node: Node, seconds: number): void {
  node.active = true;
  node.opacity = 0;
  node.run(fadeTo(seconds, 255));
}

/** Takes a node away, little by little. */
export function fadeOut(node: Node, seconds: number): void {
  node.run(fadeTo(seconds, 0), hide());
}

/** Brings a node that was hidden to light with a spring. */
export function popUp(node: Node): void {
  const { scale } = node;
  node.active = true;
  node.setScale(scale * 0.3).run(scaleTo(0.3, scale, scale, backOut));
}
/** Shows one child of a node, by its place or name, and hides the others. */
export function showOnly(node: Node, which: number | string): void {
  node.children.forEach((child, i) => void (child.active = i === which || child.name === which));
}
