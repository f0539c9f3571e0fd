import type { Mesh } from '#engine';
import type { ClothBaseSimulator } from '#script/outside/cloth/simulator/ClothBaseSimulator.ts';
import { type GridSize, trianglesOf } from '../grid.ts';

/** Writes a cloth's points into the buffers of a mesh. */
export class ClothAssembler {
  /** The grid's triangles while nothing is torn. */
  private triangles: Uint32Array = new Uint32Array();

  constructor(private readonly mesh: Mesh) {}

  /** New buffers for a grid of that size, with the picture spread over it. */
  updateComData(size: GridSize): void {
    const { width, height } = size;
    const count = width * height;
    const uvs = new Float32Array(2 * count);
    for (let i = 0; i < count; i++) uvs.set([(i % width) / (width - 1), Math.floor(i / width) / (height - 1)], 2 * i);
    this.triangles = trianglesOf(size);
    this.mesh.uvs = uvs;
    this.mesh.indices = this.triangles.slice();
    this.mesh.vertices = new Float32Array(2 * count);
    this.mesh.facing = new Float32Array(count).fill(1);
  }

  /** Takes over where the points are now, if there is one for each corner. Without `twoSided` all of them show the front. */
  updateRenderData(cloth: ClothBaseSimulator, twoSided: boolean): void {
    const { vertices, facing } = this.mesh;
    const points = cloth.getClothPoints();
    if (!facing || points.length < 3 * facing.length) return;
    for (let i = 0; i < facing.length; i++) {
      vertices[2 * i] = points[3 * i]!;
      vertices[2 * i + 1] = points[3 * i + 1]!;
    }
    if (cloth.isTorn) this.openTears(cloth);
    if (twoSided) this.updateFrontBack(facing);
    else facing.fill(1);
    this.mesh.changed();
  }

  /** A triangle with a torn side shrinks to one of its corners, or the picture would be smeared across the gap. */
  private openTears(cloth: ClothBaseSimulator): void {
    const { triangles } = this;
    const { indices } = this.mesh;
    for (let at = 0; at < triangles.length; at += 3) {
      const a = triangles[at]!;
      const b = triangles[at + 1]!;
      if (cloth.isTorn?.(a, b) || cloth.isTorn?.(b, triangles[at + 2]!)) indices.fill(a, at, at + 3);
    }
  }

  /** A point shows the back where more of its triangles are turned over than not. */
  private updateFrontBack(facing: Float32Array): void {
    const { vertices, indices } = this.mesh;
    facing.fill(0);
    for (let at = 0; at < indices.length; at += 3) {
      const a = 2 * indices[at]!;
      const b = 2 * indices[at + 1]!;
      const c = 2 * indices[at + 2]!;
      const area =
        (vertices[b]! - vertices[a]!) * (vertices[c + 1]! - vertices[a + 1]!) -
        (vertices[b + 1]! - vertices[a + 1]!) * (vertices[c]! - vertices[a]!);
      for (let corner = at; corner < at + 3; corner++) facing[indices[corner]!]! += Math.sign(area);
    }
    for (let i = 0; i < facing.length; i++) facing[i] = facing[i]! > 0 ? 0 : 1;
  }
}
