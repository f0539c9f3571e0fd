/** What a player could touch, and why not. */
import { Drawing, type Game, Label, type Node, RichText, Skeleton, Sprite, TouchBlocker, type Vec2 } from '#engine';

/** What a finger does. */
export const FINGER = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;
/** Does it hear a finger? */
export const listens = (node: Node): boolean => FINGER.some((type) => node.listens(type));
const LOOKS = [Sprite, Label, RichText, Drawing, Skeleton];
/** Where on a node a finger may go, as shares of its size: the middle first. */
const PLACES = [0.5, 0.25, 0.75, 0.1, 0.9];
const DRAG_IT = 'bringIntoView drags it there';

/** Why something cannot be touched, and what lies in front of it or cuts it off. */
interface Hindrance {
  why: string;
  cover?: Node;
  mask?: Node;
}
/** A place to touch, or the reason why there is none. */
type Sight = { at: Vec2 } | Hindrance;

/** Where a finger reaches the node. */
export function see(game: Game, node: Node): Sight {
  const hidden = firstHidden(node);
  if (hidden)
    return { why: `is hidden${hidden === node ? '' : `, as "${hidden.name}" is`}: something must show it first` };
  if (isPaused(node)) return { why: 'takes no touches just now' };
  let first: Hindrance | undefined;
  for (const y of PLACES) {
    for (const x of PLACES) {
      const at = node.toWorld({ x: (x - node.anchorX) * node.width, y: (y - node.anchorY) * node.height });
      const hindrance = hindranceAt(game, node, at);
      if (!hindrance) return { at };
      first ??= hindrance;
    }
  }
  return first as Hindrance;
}

/** What a player sees of the level and can reach, as far as it is not scenery. */
export function inSight(game: Game, level: Node): Node[] {
  const { width, height } = game.world.root;
  const isThing = (node: Node): boolean => {
    const box = node.worldBox();
    return node.name !== '' && node.shown && hasLook(node) && box.width * box.height < (width * height) / 4;
  };
  return level.subtree().filter((node) => isThing(node) && 'at' in see(game, node));
}

/** A node's name with those of the nodes that hold it: many are called the same. */
export function pathOf(node: Node): string {
  const names: string[] = [];
  for (let n: Node | null = node; n?.parent && names.length < 4; n = n.parent) names.unshift(n.name || '?');
  return names.join('/');
}

/** Does the place lie on the screen? */
export const onScreen = ({ world }: Game, at: Vec2): boolean => world.root.containsLocal(at);

function firstHidden(node: Node): Node | null {
  if (node.shown) return null;
  for (let n: Node | null = node; n; n = n.parent) if (!n.active) return n;
  return node;
}

const isPaused = (node: Node): boolean => node._touchesPaused || (node.parent !== null && isPaused(node.parent));

function hindranceAt(game: Game, node: Node, at: Vec2): Hindrance | null {
  if (!onScreen(game, at)) return { why: `is off the screen: ${DRAG_IT}` };
  const mask = node.cutOffAt(at);
  if (mask) return { why: `is cut off by the mask of "${pathOf(mask)}": ${DRAG_IT}`, mask };
  const front = game.world.touches.pick(at, FINGER).at(-1);
  if (!front) return { why: 'is not touchable: neither it nor anything there listens to touches' };
  if (front.touchThrough || front.isIn(node) || node.isIn(front) || !isInFront(front, node)) return null;
  if (front.get(TouchBlocker)) return { why: `cannot be touched: "${pathOf(front)}" locks the screen` };
  // A bare catcher over the scene is how many levels hear of touches.
  return isSeen(front) ? { why: `is covered by "${pathOf(front)}": that must go first`, cover: front } : null;
}

const hasLook = (node: Node): boolean =>
  node.opacity > 0 && LOOKS.some((look) => node.get<InstanceType<typeof look>>(look)?.enabled);
export const isSeen = (node: Node): boolean =>
  hasLook(node) || (node.opacity > 0 && node.children.some((c) => c.active && isSeen(c)));

/** Is `a` drawn after `b`? Neither lies in the other. */
function isInFront(a: Node, b: Node): boolean {
  const above = new Map<Node, Node>();
  for (let n = a; n.parent; n = n.parent) above.set(n.parent, n);
  for (let n = b; n.parent; n = n.parent) {
    const other = above.get(n.parent);
    if (other) return n.parent.drawOrder.indexOf(other) > n.parent.drawOrder.indexOf(n);
  }
  return false;
}
