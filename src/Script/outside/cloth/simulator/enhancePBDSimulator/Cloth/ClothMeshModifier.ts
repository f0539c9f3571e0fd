import type { Points, RestMesh } from '#script/outside/cloth/grid.ts';

/** A side of one triangle, or of two. */
export interface ClothEdge {
  /** The lower of its two points. */
  vIndex0: number;
  vIndex1: number;
  triangleIndexes: number[];
}

/** The same for both orders, and unique in a mesh of up to 65,536 points. */
export const getEdgeHash = (a: number, b: number): number => (Math.min(a, b) << 16) | Math.max(a, b);

/** A mesh that knows its edges. The solver moves its `vertices` and rewrites its `normals` in place. */
export class ClothMeshModifier {
  private readonly table = new Map<number, ClothEdge>();

  constructor(
    readonly vertices: Points,
    readonly uvs: Points,
    readonly indices: Uint32Array,
    readonly normals: Points,
  ) {
    this.buildIndexes();
  }

  /** Wraps a cloth at rest, and tells the console how large it is. */
  static createFromMeshFilter({ vertices, uvs, indices, normals }: RestMesh): ClothMeshModifier {
    console.log('顶点数量', vertices.length / 3);
    console.log('uvs数量', uvs.length / 3);
    console.log('indices数量', indices.length);
    console.log('normals数量', normals.length / 3);
    return new ClothMeshModifier(vertices, uvs, indices, normals);
  }

  get vertexCount(): number {
    return this.vertices.length / 3;
  }

  /** In the order in which the triangles bring them. */
  get edges(): ClothEdge[] {
    return [...this.table.values()];
  }

  /** The triangle's corner that is neither of the two, or -1. */
  getTriangleVertexIndexExcept(triangle: number, a: number, b: number): number {
    return this.indices.subarray(3 * triangle, 3 * triangle + 3).find((i) => i !== a && i !== b) ?? -1;
  }

  private buildIndexes(): void {
    for (let triangle = 0; triangle < this.indices.length / 3; triangle++) {
      const [a = 0, b = 0, c = 0] = this.indices.subarray(3 * triangle);
      this.cacheEdge(a, b, triangle);
      this.cacheEdge(b, c, triangle);
      this.cacheEdge(c, a, triangle);
    }
  }

  private cacheEdge(a: number, b: number, triangle: number): void {
    const key = getEdgeHash(a, b);
    const known = this.table.get(key);
    if (known) known.triangleIndexes.push(triangle);
    else this.table.set(key, { vIndex0: Math.min(a, b), vIndex1: Math.max(a, b), triangleIndexes: [triangle] });
  }
}
