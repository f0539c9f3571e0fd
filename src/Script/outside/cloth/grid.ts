export interface Vec3 {
  x: number;
  y: number;
  z: number;
}

/** x, y and z of one point after another: a frame of cloth makes no object. */
export type Points = Float64Array;

/** Points in a row, and rows. Point `row * width + column`; row 0 is the top edge. */
export interface GridSize {
  width: number;
  height: number;
}

/** A cloth before anything has moved it. */
export interface RestMesh {
  vertices: Points;
  uvs: Points;
  /** Three points a triangle. */
  indices: Uint32Array;
  normals: Points;
}

/** The grid of no cloth at all. */
export const NO_GRID: GridSize = { width: 0, height: 0 };

/** Two triangles a cell, split from its upper left to its lower right corner. At rest both wind clockwise. */
export function trianglesOf({ width, height }: GridSize): Uint32Array {
  const indices: number[] = [];
  for (let row = 0; row < height - 1; row++) {
    for (let k = row * width; k < (row + 1) * width - 1; k++)
      indices.push(k, k + 1, k + 1 + width, k + 1 + width, k + width, k);
  }
  return Uint32Array.from(indices);
}

/** How far apart the points with these numbers lie. */
export function gap(points: Points, a: number, b: number): number {
  const dx = points[3 * a]! - points[3 * b]!;
  const dy = points[3 * a + 1]! - points[3 * b + 1]!;
  const dz = points[3 * a + 2]! - points[3 * b + 2]!;
  return Math.sqrt(dx * dx + dy * dy + dz * dz);
}

/** Adds a vector to the point with that number. */
export function shift(points: Points, i: number, x: number, y: number, z: number): void {
  points[3 * i]! += x;
  points[3 * i + 1]! += y;
  points[3 * i + 2]! += z;
}

/** Sets the point with that number. */
export function put(points: Points, i: number, x: number, y: number, z: number): void {
  points[3 * i] = x;
  points[3 * i + 1] = y;
  points[3 * i + 2] = z;
}
