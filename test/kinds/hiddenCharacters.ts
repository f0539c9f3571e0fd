/** Characters that plainly hide in a larger one, by calculation: their strokes lie on some of its, stretched and moved. */
import { strokesOf } from '#art/kit/index.ts';
import { distance, type Vec2 } from '#engine';

/** A stroke is compared at so many points, evenly along its way. */
const POINTS = 7;
/** How far two strokes may run apart in direction, in radians. */
const ASKEW = 0.75;
/** The most that a picture may be stretched more one way than the other. */
const STRETCH = 3;

interface Line {
  points: readonly Vec2[];
  middle: Vec2;
  /** From its beginning to its end, and how straight that is: 1 without any turn. */
  angle: number;
  straight: number;
}

/** The characters of the first level of GB 2312: the 3,755 most common ones. */
export function commonCharacters(): string[] {
  const decoder = new TextDecoder('gb2312');
  const rows = Array.from({ length: 40 }, (_, i) => 0xb0 + i);
  return rows.flatMap((row) =>
    Array.from({ length: row === 0xd7 ? 89 : 94 }, (_, i) => decoder.decode(Uint8Array.of(row, 0xa1 + i))),
  );
}

/** The strokes of `large`, counted from 1, that write a character, none of them farther off than `misfit`; or null. */
export function findHidden(character: string, large: string, misfit: number): number[] | null {
  const [wanted, all] = [linesOf(character), linesOf(large)];
  let best: { strokes: number[]; off: number } | null = null;
  const search = (picked: readonly number[]): void => {
    const lines = picked.map((i) => all[i] as Line);
    const off = lines.length > 1 ? misfitOf(wanted.slice(0, lines.length), lines) : 0;
    // The first strokes alone say little about how the whole will lie.
    if (off > (lines.length === wanted.length ? Math.min(misfit, best?.off ?? misfit) : misfit * 1.6)) return;
    if (lines.length === wanted.length) {
      best = { strokes: picked.map((i) => i + 1), off };
      return;
    }
    const next = wanted[lines.length] as Line;
    all.forEach((line, i) => {
      const stands = lines.every((other, k) => sameSide(wanted[k] as Line, next, other, line));
      if (!picked.includes(i) && alike(next, line) && stands) search([...picked, i]);
    });
  };
  if (wanted.length <= all.length) search([]);
  return (best as { strokes: number[] } | null)?.strokes ?? null;
}

const known = new Map<string, Line[]>();
function linesOf(character: string): Line[] {
  const lines = known.get(character) ?? strokesOf(character).map(({ way }) => lineOf(withoutHook(way)));
  known.set(character, lines);
  return lines;
}
function lineOf(way: readonly Vec2[]): Line {
  const points = Array.from({ length: POINTS }, (_, i) => pointAt(way, (lengthOf(way) * i) / (POINTS - 1)));
  const [from, to] = [points[0] as Vec2, points.at(-1) as Vec2];
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  return {
    points,
    middle: { x: (Math.min(...xs) + Math.max(...xs)) / 2, y: (Math.min(...ys) + Math.max(...ys)) / 2 },
    angle: Math.atan2(to.y - from.y, to.x - from.x),
    straight: distance(from, to) / lengthOf(points),
  };
}
const lengthOf = (way: readonly Vec2[]): number =>
  way.slice(1).reduce((sum, point, i) => sum + distance(way[i] as Vec2, point), 0);
function pointAt(way: readonly Vec2[], far: number): Vec2 {
  let rest = far;
  for (const [i, to] of way.slice(1).entries()) {
    const from = way[i] as Vec2;
    const long = distance(from, to);
    if (rest <= long)
      return { x: from.x + ((to.x - from.x) * rest) / long, y: from.y + ((to.y - from.y) * rest) / long };
    rest -= long;
  }
  return way.at(-1) as Vec2;
}
/** Nobody misses the hook at a stroke's end: 丨 does for 亅. */
function withoutHook(way: readonly Vec2[]): readonly Vec2[] {
  const turn = way.findIndex((at, i) => {
    const [before, after] = [way[i - 1], way[i + 1]];
    if (!before || !after || lengthOf(way.slice(i)) > 0.28 * lengthOf(way)) return false;
    const along = (at.x - before.x) * (after.x - at.x) + (at.y - before.y) * (after.y - at.y);
    return along < 0.35 * distance(before, at) * distance(at, after);
  });
  return turn < 0 ? way : way.slice(0, turn + 1);
}

function alike(a: Line, b: Line): boolean {
  const apart = Math.abs(a.angle - b.angle);
  return Math.min(apart, 2 * Math.PI - apart) < ASKEW && Math.abs(a.straight - b.straight) < 0.28;
}
/** Does `b` lie on the same side of `a` as it should? */
function sameSide(wantedA: Line, wantedB: Line, a: Line, b: Line): boolean {
  return (['x', 'y'] as const).every((axis) => {
    const should = wantedB.middle[axis] - wantedA.middle[axis];
    return Math.abs(should) < 100 || should * (b.middle[axis] - a.middle[axis]) > 0;
  });
}

/** How far the worst stroke is off when all are laid on the others as well as can be, for a picture of size 1. */
function misfitOf(wanted: readonly Line[], lines: readonly Line[]): number {
  const [from, to] = [wanted, lines].map((all) => all.flatMap(({ points }) => points)) as [Vec2[], Vec2[]];
  const [x, y] = [fit(from, to, 'x'), fit(from, to, 'y')];
  // What is nearly a line says nothing about its width.
  if (x.spread < 0.3 * y.spread) x.scale = y.scale;
  if (y.spread < 0.3 * x.spread) y.scale = x.scale;
  if (x.scale <= 0 || y.scale <= 0 || Math.abs(Math.log(x.scale / y.scale)) > Math.log(STRETCH)) return 9;
  const size = Math.hypot(x.size, y.size);
  const off = from.map((point, i) => distance({ x: x.lay(point.x), y: y.lay(point.y) }, to[i] as Vec2) / size);
  return Math.max(...wanted.map((_, i) => mean(off.slice(i * POINTS, (i + 1) * POINTS))));
}
function fit(from: readonly Vec2[], to: readonly Vec2[], axis: 'x' | 'y') {
  const [a, b] = [from, to].map((points) => points.map((point) => point[axis])) as [number[], number[]];
  const [middleA, middleB] = [mean(a), mean(b)];
  const variance = mean(a.map((value) => (value - middleA) ** 2));
  const together = mean(a.map((value, i) => (value - middleA) * ((b[i] as number) - middleB)));
  return {
    scale: together / variance,
    spread: Math.sqrt(variance),
    size: Math.sqrt(mean(b.map((value) => (value - middleB) ** 2))),
    lay(value: number): number {
      return middleB + (value - middleA) * this.scale;
    },
  };
}
const mean = (numbers: readonly number[]): number => numbers.reduce((sum, n) => sum + n, 0) / numbers.length;
