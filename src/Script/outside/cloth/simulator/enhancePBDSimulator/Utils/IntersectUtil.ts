import type { Points, Vec3 } from '#script/outside/cloth/grid.ts';
import type {
  ConcatInfo,
  SphereDesc,
} from '#script/outside/cloth/simulator/enhancePBDSimulator/Colliders/ColliderStructs.ts';
import { Vector } from './Vector.ts';

/** Of the triangle between the points with these numbers. */
export function GetArea(points: Points, a: number, b: number, c: number): number {
  return new Vector().cross(new Vector().between(points, a, b), new Vector().between(points, a, c)).length / 2;
}

/** Is the point strictly inside the shape? Then `contact` is filled with the nearest place on its surface, else with zeros. */
export function GetClosestSurfacePoint(point: Vec3, { center, radius }: SphereDesc, contact: ConcatInfo): boolean {
  const { position, normal } = contact;
  position.set(0, 0, 0);
  normal.set(point.x - center.x, point.y - center.y, point.z - center.z);
  if (normal.dot(normal) >= radius * radius) {
    normal.set(0, 0, 0);
    return false;
  }
  position.add(center, 1).add(normal.normalise(), radius);
  return true;
}
