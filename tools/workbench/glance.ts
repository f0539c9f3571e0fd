import { placeOf } from '#art/build/painter.ts';
import {
  boxAround, Drawing, type Node, overlap, type Picture, type Rect, Skeleton, Sprite, type Vec2, within,
} from '#engine'; // biome-ignore format: a list
import { covers } from '#engine/components/shapes.ts';
import { type Matrix, multiply } from '#engine/core/matrix.ts';
import type { Outline, Outlines } from './outlines.ts';

/** What is fainter hides nothing. */
const VEIL = 0.4;
/** It lies around what has been found, and is no part of it. */
const RING = 'Circle';

/** Something drawn, and the box on the screen in which it lies. */
interface Layer {
  node: Node;
  box: Rect;
  isDrawn(at: Vec2): boolean;
}
/** A picture, and how its box, 0 to 1 from its left upper corner, is put onto the screen. */
interface Shown {
  node: Node;
  picture: Picture;
  place: Matrix;
  /** The place in the picture that shows at one of its node. */
  from?: (u: number, v: number) => readonly [u: number, v: number];
}

/** A moment of the game as one sees it, from some things on: what lies behind all of them does not matter. */
export class Glance {
  /** The hindmost first. */
  private readonly layers: readonly Layer[];

  private constructor(shown: readonly (Shown | Layer)[], outlines: Outlines) {
    this.layers = shown.map((one) => ('picture' in one ? layerOf(one, outlines.of(one.picture)) : one));
  }
  static async at(root: Node, things: readonly Node[], outlines: Outlines): Promise<Glance> {
    const shown = drawnIn(root, root, [1, 0, 0, 1, 0, 0], 1);
    const first = shown.findIndex(({ node }) => things.some((thing) => node.isIn(thing)));
    const near = first < 0 ? [] : shown.slice(first);
    await outlines.draw(near.flatMap((one) => ('picture' in one ? one.picture : [])));
    return new Glance(near, outlines);
  }

  /** The boxes of whatever is drawn of a thing, a person's one for each part. */
  boxesOf(thing: Node): Rect[] {
    return this.layers.filter(({ node }) => node.isIn(thing)).map(({ box }) => box);
  }
  /** Tells of places in that box which node one sees there. */
  lookAt(area: Rect): (at: Vec2) => Node | undefined {
    const near = this.layers.filter(({ box }) => overlap(box, area));
    return (at) => near.findLast(({ node, box, isDrawn }) => within(at, box) && isDrawn(at) && !isCut(node, at))?.node;
  }
}

/** What is drawn of a node and all below it. `above` puts its parent's coordinates onto the screen. */
function drawnIn(root: Node, node: Node, above: Matrix, faint: number): (Shown | Layer)[] {
  const strength = faint * (node.opacity / 255);
  if (!node.active || strength < VEIL || node.name === RING) return [];
  const own = multiply(above, placeOf(node));
  const parts = node.components.flatMap((part): (Shown | Layer)[] => {
    if (!part.enabled) return [];
    if (part instanceof Sprite && part.picture) {
      if (part.mode === 'extended') return [{ node, box: root, isDrawn: () => true }];
      return [inBox(part, part.picture, own)];
    }
    if (part instanceof Skeleton) return dolls(part, own, strength);
    return part instanceof Drawing ? shapes(root, part) : [];
  });
  return [...parts, ...node.drawOrder.flatMap((child) => drawnIn(root, child, own, strength))];
}

function inBox({ node, mode }: Sprite, picture: Picture, own: Matrix): Shown {
  const { width, height, anchorX, anchorY } = node;
  const place = multiply(own, [width, 0, 0, -height, -anchorX * width, (1 - anchorY) * height]);
  if (mode !== 'sliced') return { node, picture, place };
  const [left, top, right, bottom] = picture.borders ?? [0, 0, 0, 0];
  const [w, h] = picture.full;
  return { node, picture, place, from: (u, v) => [slice(u, width, w, left, right), slice(v, height, h, top, bottom)] };
}
function dolls(doll: Skeleton, own: Matrix, strength: number): Shown[] {
  return doll.pose().flatMap(({ picture, pivotX, pivotY, matrix: [a, b, c, d, x, y], alpha }) => {
    if (!picture || alpha * strength < VEIL) return [];
    const [w, h] = picture.full;
    const slot = multiply([a, -b, c, -d, x, -y], [w, 0, 0, h, -pivotX * w, -pivotY * h]);
    return [{ node: doll.node, picture, place: multiply(own, slot) }];
  });
}
function shapes(root: Node, { node, shapes }: Drawing): Layer[] {
  const filled = shapes.filter(({ look }) => look.fill !== undefined);
  const isDrawn = (at: Vec2): boolean => filled.some((shape) => covers(shape, node.toLocal(at)));
  return filled.length ? [{ node, box: root, isDrawn }] : [];
}

function layerOf({ node, place: [a, b, c, d, x, y], from }: Shown, outline: Outline): Layer {
  const { left, top, right, bottom } = outline;
  const put = (u: number, v: number): Vec2 => ({ x: a * u + c * v + x, y: b * u + d * v + y });
  const size = a * d - b * c;
  const isDrawn = (at: Vec2): boolean => {
    const [dx, dy] = [at.x - x, at.y - y];
    const [u, v] = [(d * dx - c * dy) / size, (a * dy - b * dx) / size];
    return outline.isDrawn(...(from?.(u, v) ?? ([u, v] as const)));
  };
  return { node, box: boxAround([put(left, top), put(right, top), put(right, bottom), put(left, bottom)]), isDrawn };
}

const isCut = (node: Node, at: Vec2): boolean =>
  (node.clip !== null && !node.clip(node.toLocal(at))) || node.cutOffAt(at) !== null;

/** Which share of its length a sliced picture shows at a share of its node's. */
function slice(share: number, length: number, full: number, low: number, high: number): number {
  const at = share * length;
  if (at < low) return at / full;
  if (at > length - high) return 1 - (length - at) / full;
  return (low + ((at - low) / (length - low - high)) * (full - low - high)) / full;
}
