import type { Art, Drawing, PictureValue } from './picture.ts';
import type { Use } from './use.ts';

/** `'#f8312f'` or `0xf8312f`. */
export type Color = string | number;

export interface NodeOptions extends Drawing {
  /** Its picture, which also gives its size. `width`, `look`, `turn` and `flip` say how it is drawn. */
  art?: PictureValue;
  /** Where its anchor lies in the parent: (0, 0) is the parent's anchor, y goes up. */
  at?: readonly [x: number, y: number];
  /** Size of a node without a picture; or stretches the picture to it, keeping the art's `borders`. */
  size?: readonly [width: number, height: number];
  /** Switched off at first. */
  hidden?: boolean;
  scale?: number | readonly [x: number, y: number];
  /** Degrees counter-clockwise: a turn of the node. For a picture that just lies askew take `turn`. */
  angle?: number;
  /** 0 to 1 from the left lower corner; the middle when absent. */
  anchor?: readonly [x: number, y: number];
  /** 0 to 255. */
  opacity?: number;
  /** Tints the picture or colours the text. */
  color?: Color;
  z?: number;
  touchThrough?: boolean;
  /** Pixels a design unit, for it and all below it: 2, and 1.25 in scenes wider than 1000, which are there to be zoomed into. */
  density?: number;
  /** Its components, besides the sprite that `art` gives it. */
  components?: readonly Use[];
}

/** A node and all below it, as written. */
export interface NodeSpec extends NodeOptions {
  name: string;
  children: readonly Child[];
}

/** Art that is painted into the picture of the node it stands in and costs nothing in play. */
export interface Flat extends Drawing {
  flat: Art;
  at: readonly [x: number, y: number];
}

/** What may stand in a list of children: lists within lists and nothing at all are fine. */
export type Child = NodeSpec | Flat | readonly Child[] | false | null | undefined;

export const node = (name: string, options: NodeOptions = {}, children: readonly Child[] = []): NodeSpec => ({
  ...options,
  name,
  children,
});

/** A node with a picture: name, art, place, width. */
export const pic = (
  name: string,
  art: PictureValue,
  x: number,
  y: number,
  width?: number,
  options: NodeOptions = {},
  children: readonly Child[] = [],
): NodeSpec => node(name, { art, at: [x, y], ...(width !== undefined && { width }), ...options }, children);

/** Furniture and whatever else nobody touches or moves, painted into the picture around it, with a paper shadow. */
export const flat = (art: Art, x: number, y: number, width?: number, options: Drawing = {}): Flat => ({
  flat: art,
  at: [x, y],
  ...(width !== undefined && { width }),
  ...options,
});

/** A node's children in one list. */
export const childrenOf = (spec: NodeSpec): (NodeSpec | Flat)[] => flatten(spec.children);
const flatten = (children: readonly Child[]): (NodeSpec | Flat)[] =>
  children.flatMap((child) => (!child ? [] : isList(child) ? flatten(child) : [child]));
const isList = (child: Child): child is readonly Child[] => Array.isArray(child);

export const isFlat = (child: Flat | NodeSpec): child is Flat => 'flat' in child;

/** A node and all below it, parents first. */
export const nodesIn = (spec: NodeSpec): NodeSpec[] => [
  spec,
  ...childrenOf(spec).flatMap((child) => (isFlat(child) ? [] : nodesIn(child))),
];
