/** Cuts a picture into the triangles that a sliced, tiled or filled sprite shows. Plain numbers; y goes down here. */
import type { Sprite } from '../components/sprite.ts';

/** A picture in design units. */
export interface Piece {
  /** Its whole box. */
  full: readonly [width: number, height: number];
  /** The part that the sheet holds; shadows may reach beyond the box. */
  part: { readonly x: number; readonly y: number; readonly width: number; readonly height: number };
  /** What keeps its size when the picture is sliced. */
  borders?: readonly [left: number, top: number, right: number, bottom: number];
}
export interface Triangles {
  positions: Float32Array;
  /** 0 to 1 over the picture's whole box. */
  uvs: Float32Array;
  indices: Uint32Array;
}

/** The same for one direction, and the node's length there. */
interface Side {
  length: number;
  full: number;
  start: number;
  end: number;
  low: number;
  high: number;
}
/** A stretch of one side: from `at` to `to` in the node it shows the picture from `from` to `until`. */
interface Span {
  at: number;
  to: number;
  from: number;
  until: number;
}
type Point = readonly [x: number, y: number];
type Look = Pick<Sprite, 'mode' | 'fill' | 'fillFrom'>;

/** The triangles for a node of that size, from its upper left corner. */
export function cutUp(look: Look, { full, part, borders = [0, 0, 0, 0] }: Piece, size: Point): Triangles {
  const [left, top, right, bottom] = borders;
  const [start, end] = [part.x, part.x + part.width];
  const [first, last] = [part.y, part.y + part.height];
  const across = { length: size[0], full: full[0], start, end, low: left, high: right };
  const down = { length: size[1], full: full[1], start: first, end: last, low: top, high: bottom };
  const [columns, rows] = filled(look, size, lay[look.mode](across), lay[look.mode](down));
  const wedges = look.mode === 'filled' && look.fillFrom === 'radial' ? clockwise(look.fill, size) : [whole];

  const positions: number[] = [];
  const uvs: number[] = [];
  const indices: number[] = [];
  for (const y of rows) {
    for (const x of columns) {
      for (const wedge of wedges) {
        const first = positions.length / 2;
        const points = wedge([[x.at, y.at], [x.to, y.at], [x.to, y.to], [x.at, y.to]]); // biome-ignore format: a square
        for (const [px, py] of points) {
          positions.push(px, py);
          uvs.push(source(x, px) / full[0], source(y, py) / full[1]);
        }
        for (let i = 2; i < points.length; i++) indices.push(first, first + i - 1, first + i);
      }
    }
  }
  return { positions: new Float32Array(positions), uvs: new Float32Array(uvs), indices: new Uint32Array(indices) };
}

/** How far an extended picture goes on at least, in its node's units: more than any screen shows of it. */
const FAR = 4000;
/** So far from its edge no pixel is mixed with what lies around the picture on its sheet, however small that was decoded. */
export const RIM = 6;
/** An extended picture ends on a side where it leaves more than that free. Less may come of rounding. */
export const FREE = 2.5;

const stretched = ({ length, full, start, end }: Side): Span[] =>
  held({ at: 0, to: length, from: 0, until: full }, start, end);

/** How a picture lies along one side of the node. */
const lay: Record<Sprite['mode'], (side: Side) => Span[]> = {
  simple: stretched,
  filled: stretched,
  sliced({ length, full, start, end, low, high }) {
    const k = Math.min(1, length / (low + high || 1));
    const [a, b] = [low * k, length - high * k];
    const until = Math.min(full - high, low + b - a); // squeezed into a hair, the middle would blur
    return [
      ...held({ at: 0, to: a, from: 0, until: low }, start, low),
      ...held({ at: a, to: b, from: low, until }, Math.max(start, low), Math.min(end, until)),
      ...held({ at: b, to: length, from: full - high, until: full }, full - high, end),
    ];
  },
  extended({ length, full, start, end }) {
    const k = length / (full || 1);
    const from = start > FREE ? start : Math.min(0, start) + RIM;
    const until = end < full - FREE ? end : Math.max(full, end) - RIM;
    const own: Span = { at: from * k, to: until * k, from, until };
    const before: Span = { at: -FAR, to: own.at, from, until: from };
    const after: Span = { at: own.to, to: length + FAR, from: until, until };
    return [...(from === start ? [] : [before]), own, ...(until === end ? [] : [after])];
  },
  tiled({ length, full, start, end }) {
    const count = full > 0 ? Math.ceil(length / full) : 0;
    return Array.from({ length: count }, (_, i) => {
      const at = i * full;
      const to = Math.min(length, at + full);
      const tile = { at, to, from: 0, until: to - at };
      return held(tile, Math.max(0, start), Math.min(tile.until, end));
    }).flat();
  },
};

/** Which place of the picture lies there in the node. */
const source = (s: Span, at: number): number =>
  s.to === s.at ? s.from : s.from + ((at - s.at) / (s.to - s.at)) * (s.until - s.from);

/** The same stretch from and to other places of the picture, which may lie beyond it. */
function held(s: Span, from: number, until: number): Span[] {
  if (from >= until) return [];
  const k = s.until === s.from ? 1 : (s.to - s.at) / (s.until - s.from);
  return [{ at: s.at + (from - s.from) * k, to: s.at + (until - s.from) * k, from, until }];
}

/** The columns and rows that are left of a sprite filled from one side. */
function filled(look: Look, [width, height]: Point, columns: Span[], rows: Span[]): [Span[], Span[]] {
  const { mode, fill, fillFrom } = look;
  if (mode !== 'filled' || fill >= 1) return [columns, rows];
  if (fillFrom === 'left') return [before(columns, width * fill), rows];
  if (fillFrom === 'right') return [after(columns, width * (1 - fill)), rows];
  if (fillFrom === 'top') return [columns, before(rows, height * fill)];
  if (fillFrom === 'bottom') return [columns, after(rows, height * (1 - fill))];
  return [columns, rows];
}
const before = (list: readonly Span[], end: number): Span[] =>
  list.filter((s) => s.at < end).map((s) => (s.to > end ? { ...s, to: end, until: source(s, end) } : s));
const after = (list: readonly Span[], start: number): Span[] =>
  list.filter((s) => s.to > start).map((s) => (s.at < start ? { ...s, at: start, from: source(s, start) } : s));

/** Cuts a shape to the part that lies in it. */
type Wedge = (points: readonly Point[]) => readonly Point[];
const whole: Wedge = (points) => points;

/** The wedges, a quarter turn at most each, that make up that share of a turn around the node's middle, from the top. */
function clockwise(share: number, [width, height]: Point): Wedge[] {
  const wedges: Wedge[] = [];
  for (let from = 0; from < Math.min(1, share); from += 0.25) {
    const start = edge(from, width / 2, height / 2);
    const end = edge(Math.min(share, from + 0.25), width / 2, height / 2);
    wedges.push((points) => keep(keep(points, start), (p) => -end(p)));
  }
  return wedges;
}

/** How far a point lies clockwise of the ray from the centre at that part of a turn. */
function edge(turn: number, cx: number, cy: number): (p: Point) => number {
  const x = Math.sin(turn * 2 * Math.PI);
  const y = -Math.cos(turn * 2 * Math.PI);
  return (p) => x * (p[1] - cy) - y * (p[0] - cx);
}

/** The part of a convex shape on the side where `side` is positive. */
function keep(points: readonly Point[], side: (p: Point) => number): Point[] {
  return points.flatMap((p, i) => {
    const q = points[(i + 1) % points.length] as Point;
    const [a, b] = [side(p), side(q)];
    const cut: Point[] =
      a * b < 0 ? [[p[0] + ((q[0] - p[0]) * a) / (a - b), p[1] + ((q[1] - p[1]) * a) / (a - b)]] : [];
    return a >= 0 ? [p, ...cut] : cut;
  });
}
