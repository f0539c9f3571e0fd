import type { Collider } from '#engine';
import { type Points, shift } from '../grid.ts';

/** Of a round collider. Any other is not in a cloth's way. */
export const radiusOf = ({ shape }: Collider): number => (shape?.kind === 'circle' ? shape.radius : 0);

/**
 * Puts a point that is inside a round collider on its edge; one at the very middle stays. A `ball` lies at depth 0, a `post`
 * reaches through every depth.
 */
export function pushOut(points: Points, i: number, collider: Collider, as: 'ball' | 'post'): void {
  const radius = radiusOf(collider);
  const dx = points[3 * i]! - collider.node.x;
  const dy = points[3 * i + 1]! - collider.node.y;
  const dz = as === 'ball' ? points[3 * i + 2]! : 0;
  const square = dx * dx + dy * dy + dz * dz;
  if (square >= radius * radius || square === 0) return;
  const out = radius / Math.sqrt(square) - 1;
  shift(points, i, dx * out, dy * out, dz * out);
}
