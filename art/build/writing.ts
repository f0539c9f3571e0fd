import { type Matrix, multiply, place } from '#engine/core/matrix.ts';
import type { Job } from './job.ts';

/** Words that are drawn into a picture. */
export interface Writing {
  text: string;
  /** The corners of their box, from the picture's middle, y down, and the height of their letters. */
  corners: readonly Point[];
  size: number;
}
type Point = readonly [x: number, y: number];

const turned = (degrees: number): Matrix => place([1, 0, 0, 1, 0, 0], 0, 0, degrees, degrees, 1, 1);

function matrixOf(attributes: string): Matrix {
  const [, transform = ''] = / transform="([^"]*)"/.exec(attributes) ?? [];
  return [...transform.matchAll(/(\w+)\(([^)]*)\)/g)].reduce<Matrix>(
    (sum, [, kind, values = '']) => {
      const [a = 0, b] = values.split(/[ ,]+/).map(Number);
      if (kind === 'translate') return multiply(sum, [1, 0, 0, 1, a, b ?? 0]);
      if (kind === 'scale') return multiply(sum, [a, 0, 0, b ?? a, 0, 0]);
      return kind === 'rotate' ? multiply(sum, turned(a)) : sum;
    },
    [1, 0, 0, 1, 0, 0],
  );
}

/** Everything that is written in a picture and on what is painted onto it. */
export function writingIn({ art, scale, turn, flip, flats }: Job): Writing[] {
  const found: Writing[] = [];
  const k = flip ? -scale : scale;
  const ways: Matrix[] = [
    multiply(multiply(turned(turn), [k, 0, 0, scale, 0, 0]), [1, 0, 0, 1, -art.w / 2, -art.h / 2]),
  ];
  for (const [, end, tag, attributes = ''] of art.svg.matchAll(/<(\/?)(\w+)([^>]*)>/g)) {
    const way = ways.at(-1) as Matrix;
    if (tag === 'g') {
      if (end) ways.pop();
      else if (!attributes.endsWith('/')) ways.push(multiply(way, matrixOf(attributes)));
    }
    const [, w, h, size, text] = / data-text="(\S+) (\S+) (\S+) ([^"]*)"/.exec(attributes) ?? [];
    if (text === undefined) continue;
    const corners = [[0, 0], [Number(w), 0], [Number(w), Number(h)], [0, Number(h)]].map(
      ([x = 0, y = 0]): Point => [way[0] * x + way[2] * y + way[4], way[1] * x + way[3] * y + way[5]],
    ); // biome-ignore format: a box
    found.push({ text, corners, size: Number(size) * Math.hypot(way[0], way[1]) });
  }
  const painted = flats.flatMap(({ job, x, y }) =>
    writingIn(job).map(({ corners, ...words }) => ({
      ...words,
      corners: corners.map(([cx, cy]): Point => [cx + x, cy + y]),
    })),
  );
  return [...found, ...painted];
}
