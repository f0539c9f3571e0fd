import { clamp, type Vec2 } from '#engine';
import { gap, type Points, put, type Vec3 } from '#script/outside/cloth/grid.ts';
import type { ColliderProxy } from '#script/outside/cloth/simulator/enhancePBDSimulator/Colliders/ColliderProxy.ts';
import { GetArea } from '#script/outside/cloth/simulator/enhancePBDSimulator/Utils/IntersectUtil.ts';
import { Vector } from '#script/outside/cloth/simulator/enhancePBDSimulator/Utils/Vector.ts';
import type { TouchData } from '#script/outside/cloth/simulator/TouchData.ts';
import type { BaseJob, JobHandle } from './ClothJob.ts';
import type { ClothMeshModifier } from './ClothMeshModifier.ts';
import type { ClothSetting } from './ClothSetting.ts';
import { ClothState, ConstraintType } from './ClothState.ts';
import { BendConstaintsGenerateJob, ConstraintsJob, DistanceConstraintJob } from './constraintJobs.ts';
import { CollisionJob, NormalCalulateJob, PositionEstimateJob, UpdateVelocitiesAndPositionsJob } from './motionJobs.ts';

/** Position-based dynamics on a mesh: places are predicted from speeds, corrected by constraints, and give the new speeds. */
export class ClothSimulator {
  readonly state: ClothState;
  /** The points that are pinned. */
  readonly pinIndexList: number[] = [];

  private attachmentsMap: ReadonlyMap<number, Vec2 | null> = new Map();
  private readonly _colliderProxies: ColliderProxy[] = [];
  /** The end of a step's chain of jobs. It serves every step until the iterations or the constraints change. */
  private _jobHandle: JobHandle | null = null;
  private chainedIterations = 0;

  constructor(mesh: ClothMeshModifier, setting: ClothSetting, touchData: TouchData) {
    this.state = new ClothState(mesh, setting, touchData);
    this.BuildMasses();
    this.BuildDistConstraints();
    this.BuildBendConstraints();
  }

  get vertexCount(): number {
    return this.state.mesh.vertexCount;
  }
  get positions(): Points {
    return this.state.positions;
  }
  get normals(): Points {
    return this.state.normals;
  }
  get compressStiffness(): number {
    return this.state.setting.compressStiffness;
  }
  get stretchStiffness(): number {
    return this.state.setting.stretchStiffness;
  }
  get constraintSolverIteratorCount(): number {
    return this.state.setting.constraintSolverIteratorCount;
  }

  /** Two points keep the distance that they have now. */
  AddDistanceConstraint(vIndex0: number, vIndex1: number): void {
    this.state.distanceConstraints.push({ restLength: gap(this.positions, vIndex0, vIndex1), vIndex0, vIndex1 });
    this.chainedIterations = 0;
  }

  /** Puts a shape in the cloth's way, once. */
  AddCollider(proxy: ColliderProxy): void {
    if (!this._colliderProxies.some(({ entityId }) => entityId === proxy.entityId)) this._colliderProxies.push(proxy);
  }

  /** The wind. The vector itself is kept, so that its later changes count. */
  SetFieldForce(force: Vec3): void {
    this.state.fieldForce = force;
  }

  /** Holds a point at a place, or where it is, for as long as the map of pins has it. */
  AddPinConstraint(i: number, place?: Vec2): void {
    const { pinPositions, positions, constraintTypes } = this.state;
    if (place) put(pinPositions, i, place.x, place.y, 0);
    else pinPositions.set(positions.subarray(3 * i, 3 * i + 3), 3 * i);
    if (!(constraintTypes[i]! & ConstraintType.Pin)) this.pinIndexList.push(i);
    constraintTypes[i]! |= ConstraintType.Pin;
  }

  /** Lets a point go. */
  RemovePinConstraint(i: number): void {
    this.state.constraintTypes[i]! &= ~ConstraintType.Pin;
    const at = this.pinIndexList.indexOf(i);
    if (at >= 0) this.pinIndexList.splice(at, 1);
  }

  /** The owner's pins: a point that is not among them is let go at the next step. */
  updateAttachmentsMap(pins: ReadonlyMap<number, Vec2 | null>): void {
    this.attachmentsMap = pins;
  }

  /** Schedules a step of so many seconds, with the colliders where they are now. */
  Step(dt: number): void {
    const iterations = this.constraintSolverIteratorCount;
    this.state.dt = dt;
    this.checkPinPos();
    this.UpdateColliderDescs();
    if (iterations !== this.chainedIterations) this._jobHandle = this.chain(iterations);
    this.chainedIterations = iterations;
    this._jobHandle?.rewind();
  }

  /** Runs the step that was scheduled. */
  ComputeAsyncJobs(): void {
    this._jobHandle?.Complete();
  }

  private chain(iterations: number): JobHandle {
    const { state, vertexCount } = this;
    let last = new NormalCalulateJob(state).Schedule();
    const then = (job: BaseJob, count = vertexCount): JobHandle => (last = job.Schedule(count, undefined, last));
    then(new PositionEstimateJob(state));
    then(new CollisionJob(state));
    for (let k = 0; k < iterations; k++) {
      then(new DistanceConstraintJob(state, k), state.distanceConstraints.length);
      then(new BendConstaintsGenerateJob(state, k), state.bendConstraints.length);
      then(new ConstraintsJob(state, k));
    }
    return then(new UpdateVelocitiesAndPositionsJob(state));
  }

  private checkPinPos(): void {
    for (let at = this.pinIndexList.length - 1; at >= 0; at--) {
      const i = this.pinIndexList[at]!;
      if (!this.attachmentsMap.get(i)) this.RemovePinConstraint(i);
    }
  }

  private UpdateColliderDescs(): void {
    const { collidersGroup } = this.state;
    collidersGroup.Clear();
    for (let i = 0; i < this._colliderProxies.length; i++) this._colliderProxies[i]!.FillColliderDesc(collidersGroup);
  }

  /** Each triangle gives a third of its weight to each corner. */
  private BuildMasses(): void {
    const { mesh, masses, setting } = this.state;
    for (let at = 0; at < mesh.indices.length; at += 3) {
      const [a = 0, b = 0, c = 0] = mesh.indices.subarray(at);
      const third = (GetArea(this.positions, a, b, c) * setting.density) / 3;
      for (const corner of [a, b, c]) masses[corner]! += third;
    }
  }

  private BuildDistConstraints(): void {
    for (const { vIndex0, vIndex1 } of this.state.mesh.edges) this.AddDistanceConstraint(vIndex0, vIndex1);
  }

  private BuildBendConstraints(): void {
    const { mesh, bendConstraints, positions } = this.state;
    for (const { vIndex0, vIndex1, triangleIndexes } of mesh.edges) {
      if (triangleIndexes.length !== 2) continue;
      const [vIndex2 = -1, vIndex3 = -1] = triangleIndexes.map((t) =>
        mesh.getTriangleVertexIndexExcept(t, vIndex0, vIndex1),
      );
      if (vIndex2 < 0 || vIndex3 < 0) {
        console.error('mesh data error');
        continue;
      }
      const towards = (i: number): Vector => new Vector().between(positions, vIndex0, i);
      const normal = (i: number): Vector => new Vector().cross(towards(vIndex1), towards(i)).normalise();
      const rest = Math.acos(clamp(normal(vIndex2).dot(normal(vIndex3)), -1, 1));
      bendConstraints.push({ vIndex0, vIndex1, vIndex2, vIndex3, rest });
    }
  }
}
