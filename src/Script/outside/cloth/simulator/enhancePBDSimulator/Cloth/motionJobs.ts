/** The jobs that begin and end a step: where the points would go, what they meet, and where they have got to. */
import {
  ConcatInfo,
  type RigidbodyDesc,
} from '#script/outside/cloth/simulator/enhancePBDSimulator/Colliders/ColliderStructs.ts';
import { GetClosestSurfacePoint } from '#script/outside/cloth/simulator/enhancePBDSimulator/Utils/IntersectUtil.ts';
import { Vector } from '#script/outside/cloth/simulator/enhancePBDSimulator/Utils/Vector.ts';
import { BaseJob } from './ClothJob.ts';
import { type ClothState, ConstraintType } from './ClothState.ts';

/** How far outside a collider a point is put. */
const SKIN = 0.05;
/** How far a finger moves every point in a step. */
const PUSH = 0.2;

const [place, speed, normal, ab, ac] = [new Vector(), new Vector(), new Vector(), new Vector(), new Vector()];
const contact = new ConcatInfo();

/** A job on a cloth. */
export abstract class ClothStateJob extends BaseJob {
  constructor(protected readonly cloth: ClothState) {
    super();
  }
}

/** Gives each point the mean normal of its triangles. The whole mesh is one item. */
export class NormalCalulateJob extends ClothStateJob {
  Execute(): void {
    const { positions, normals } = this.cloth;
    const { indices, vertexCount } = this.cloth.mesh;
    normals.fill(0);
    for (let at = 0; at < indices.length; at += 3) {
      ab.between(positions, indices[at]!, indices[at + 1]!);
      ac.between(positions, indices[at]!, indices[at + 2]!);
      normal.cross(ab, ac).normalise();
      for (let corner = at; corner < at + 3; corner++) normal.addTo(normals, indices[corner]!, 1);
    }
    for (let i = 0; i < vertexCount; i++) normal.read(normals, i).normalise().write(normals, i);
  }
}

/** Where a point would go if nothing held it. Of the wind only what blows against the cloth counts. */
export class PositionEstimateJob extends ClothStateJob {
  Execute(i: number): void {
    const { positions, predictPositions, normals, velocities, masses, setting, fieldForce, dt } = this.cloth;
    const mass = masses[i]!;
    place.read(positions, i).write(predictPositions, i);
    if (mass <= 0) return;
    normal.read(normals, i);
    speed
      .read(velocities, i)
      .add(setting.gravity, dt)
      .add(normal, (normal.dot(fieldForce) * dt) / mass);
    speed.addTo(predictPositions, i, Math.max(0, 1 - (setting.damper * dt) / mass) * dt);
  }
}

/** Notes whether a point begins the step inside a collider; the first one counts. */
export class CollisionJob extends ClothStateJob {
  Execute(i: number): void {
    const { positions, collidersGroup, constraintTypes } = this.cloth;
    constraintTypes[i]! &= ~ConstraintType.Collision;
    place.read(positions, i);
    for (let s = 0; s < collidersGroup.spheres.length; s++) {
      const { collider, rigidbody } = collidersGroup.spheres[s]!;
      if (!GetClosestSurfacePoint(place, collider, contact)) continue;
      this.enableCollisionConstraint(i, rigidbody);
      return;
    }
  }

  /** Along the normal the two meet as two masses on a line do; along the surface the point keeps its speed. */
  private enableCollisionConstraint(i: number, body: RigidbodyDesc): void {
    const { predictPositions, concatPositions, concatVelocities, constraintTypes, masses, dt } = this.cloth;
    constraintTypes[i]! |= ConstraintType.Collision;
    contact.position.add(contact.normal, SKIN).write(concatPositions, i);
    speed.set(0, 0, 0);
    if (body.mass > 0) {
      speed
        .read(predictPositions, i)
        .add(place, -1)
        .scale(1 / dt);
      const { mass, bounciness } = body;
      const own = speed.dot(contact.normal);
      const other = body.velocity.dot(contact.normal);
      const after = ((bounciness + 1) * mass * other + own * (masses[i]! - bounciness * mass)) / (masses[i]! + mass);
      speed.add(contact.normal, after - own);
    }
    speed.write(concatVelocities, i);
  }
}

/** Moves a point to where the step has taken it, and takes its speed from that. */
export class UpdateVelocitiesAndPositionsJob extends ClothStateJob {
  Execute(i: number): void {
    const { positions, predictPositions, velocities, concatVelocities, constraintTypes, touchData, dt } = this.cloth;
    if (touchData.pushes) speed.set(touchData.touchDir.x, touchData.touchDir.y, 0).addTo(predictPositions, i, PUSH);
    const collides = constraintTypes[i]! & ConstraintType.Collision;
    for (let at = 3 * i; at < 3 * i + 3; at++) {
      velocities[at] = collides ? concatVelocities[at]! : (predictPositions[at]! - positions[at]!) / dt;
      positions[at] = predictPositions[at]!;
    }
  }
}
