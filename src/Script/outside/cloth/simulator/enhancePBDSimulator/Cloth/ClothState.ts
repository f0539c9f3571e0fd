import type { Points, Vec3 } from '#script/outside/cloth/grid.ts';
import { CollidersGroup } from '#script/outside/cloth/simulator/enhancePBDSimulator/Colliders/ColliderStructs.ts';
import type { TouchData } from '#script/outside/cloth/simulator/TouchData.ts';
import type { ClothMeshModifier } from './ClothMeshModifier.ts';
import type { ClothSetting } from './ClothSetting.ts';

/** What holds a point: flags. */
export const ConstraintType = { None: 0, Distance: 1, Bend: 2, Pin: 4, Collision: 8 } as const;

/** Two points that keep their distance. */
export interface DistanceConstraintInfo {
  restLength: number;
  vIndex0: number;
  vIndex1: number;
}

/** Two triangles that keep their angle: the edge that they share, then the corner of each that lies opposite. */
export interface BendConstraintInfo {
  vIndex0: number;
  vIndex1: number;
  vIndex2: number;
  vIndex3: number;
  /** Between their normals, in radians. */
  rest: number;
}

/** All that the jobs of a position-based cloth work on. Lists are by point, unless they are of constraints. */
export class ClothState {
  readonly positions: Points;
  readonly normals: Points;
  /** Where the step is taking the points. */
  readonly predictPositions: Points;
  readonly velocities: Points;
  /** What the constraints have asked for in this iteration. */
  readonly positionCorrects: Points;
  readonly masses: Float64Array;
  readonly constraintTypes: Uint8Array;
  readonly pinPositions: Points;
  /** Of a point inside a collider: just outside its surface, and how fast it leaves. */
  readonly concatPositions: Points;
  readonly concatVelocities: Points;
  readonly distanceConstraints: DistanceConstraintInfo[] = [];
  readonly bendConstraints: BendConstraintInfo[] = [];
  readonly collidersGroup = new CollidersGroup();
  fieldForce: Vec3 = { x: 0, y: 0, z: 0 };
  /** The seconds of this step. */
  dt = 0;

  constructor(
    readonly mesh: ClothMeshModifier,
    readonly setting: ClothSetting,
    readonly touchData: TouchData,
  ) {
    const zeros = (): Points => new Float64Array(mesh.vertices.length);
    this.positions = mesh.vertices;
    this.normals = mesh.normals;
    this.predictPositions = mesh.vertices.slice();
    this.velocities = zeros();
    this.positionCorrects = zeros();
    this.pinPositions = zeros();
    this.concatPositions = zeros();
    this.concatVelocities = zeros();
    this.masses = new Float64Array(mesh.vertexCount);
    this.constraintTypes = new Uint8Array(mesh.vertexCount).fill(ConstraintType.Distance);
  }
}
