import { expect, test } from 'vitest';
import { cutUp, type Piece } from '#engine/view/quads.ts';

/** 100 x 100; its drawn part leaves 10 free on the left and reaches 5 beyond the bottom. */
const piece: Piece = {
  full: [100, 100],
  part: { x: 10, y: 0, width: 90, height: 105 },
  borders: [20, 20, 20, 20],
};
const simple = { fill: 1, fillFrom: 'left' } as const;

/** The box around all triangles, and the area that they cover. */
function covered({ positions, indices }: ReturnType<typeof cutUp>): { box: number[]; area: number } {
  const at = (i: number): [number, number] => [positions[2 * indices[i]!]!, positions[2 * indices[i]! + 1]!];
  let area = 0;
  for (let i = 0; i < indices.length; i += 3) {
    const [[ax, ay], [bx, by], [cx, cy]] = [at(i), at(i + 1), at(i + 2)];
    area += Math.abs((bx - ax) * (cy - ay) - (cx - ax) * (by - ay)) / 2;
  }
  const xs = positions.filter((_, i) => i % 2 === 0);
  const ys = positions.filter((_, i) => i % 2 === 1);
  return {
    box: [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)].map(Math.round),
    area: Math.round(area),
  };
}

test('extended: what lies around the box is seen, and the last pixels are drawn out', () => {
  const { positions, uvs } = cutUp(
    { ...simple, mode: 'extended' },
    { full: [100, 100], part: { x: -20, y: 0, width: 120, height: 100 } },
    [200, 100],
  );
  /** What the picture shows where a corner lies so far from the left. */
  const seen = (x: number): number[] =>
    [...new Set(uvs.filter((_, i) => i % 2 === 0 && positions[i] === x))].map((u) => Math.round(u * 100));
  expect([-4000, -28, 188, 4200].map(seen)).toEqual([[-14], [-14], [94], [94]]);
});
test('extended: it ends on a side that the picture leaves free', () => {
  const hill = { full: [100, 100], part: { x: 0, y: 30, width: 100, height: 70 } } as const;
  const { positions } = cutUp({ ...simple, mode: 'extended' }, hill, [100, 100]);
  const heights = positions.filter((_, i) => i % 2 === 1);
  expect([Math.min(...heights), Math.max(...heights) > 4000]).toEqual([30, true]);
});
test('sliced: a middle that has no room is cut off, not squeezed', () => {
  const { positions, uvs } = cutUp({ ...simple, mode: 'sliced' }, piece, [42, 100]);
  const seen = uvs.filter((_, i) => i % 2 === 0 && positions[i] === 22);
  expect([...new Set(seen)].map((u) => Math.round(u * 100))).toEqual([22, 80]);
});

// biome-ignore format: a table
test.each([
  ['simple: free edges and shadows grow with it', { ...simple, mode: 'simple' }, [200, 100], [20, 0, 200, 105], 180 * 105],
  ['sliced: they keep their size', { ...simple, mode: 'sliced' }, [200, 300], [10, 0, 200, 305], 190 * 305],
  ['tiled: nothing reaches beyond a tile', { ...simple, mode: 'tiled' }, [150, 100], [10, 0, 150, 100], 130 * 100],
  ['filled from the left', { mode: 'filled', fill: 0.5, fillFrom: 'left' }, [100, 100], [10, 0, 50, 105], 40 * 105],
  ['filled from the bottom', { mode: 'filled', fill: 0.3, fillFrom: 'bottom' }, [100, 100], [10, 70, 100, 105], 90 * 35],
  ['a quarter turn', { mode: 'filled', fill: 0.25, fillFrom: 'radial' }, [100, 100], [50, 0, 100, 50], 50 * 50],
  ['three eighths of a turn', { mode: 'filled', fill: 0.375, fillFrom: 'radial' }, [100, 100], [50, 0, 100, 100], 50 * 50 + 25 * 50],
  ['half a turn, with the shadow', { mode: 'filled', fill: 0.5, fillFrom: 'radial' }, [100, 100], [50, 0, 100, 105], 50 * 105],
] as const)('%s', (_, look, size, box, area) => {
  const triangles = cutUp(look, piece, size);
  expect(covered(triangles)).toEqual({ box, area });
  for (const uv of triangles.uvs) expect(uv).toBeLessThanOrEqual(1.051);
});
