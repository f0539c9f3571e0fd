import { distanceToLine, inPolygon, type Vec2, within } from '../core/geometry.ts';

/** A drawn shape in its node's own coordinates: 0, 0 is the anchor, y goes up. */
export type Shape =
  /** From its lower left corner; `radius` rounds all corners. */
  | { kind: 'rect'; x: number; y: number; width: number; height: number; radius?: number }
  /** Around its middle. */
  | { kind: 'ellipse'; x: number; y: number; radiusX: number; radiusY: number }
  /** With round caps. */
  | { kind: 'line'; from: Vec2; to: Vec2; width: number }
  | { kind: 'polygon'; points: readonly Vec2[] };

/** Does the shape cover the point? Rounded corners count as full ones. */
export function covers(shape: Shape, p: Vec2): boolean {
  switch (shape.kind) {
    case 'rect':
      return within(p, shape);
    case 'ellipse':
      return Math.hypot((p.x - shape.x) / shape.radiusX, (p.y - shape.y) / shape.radiusY) <= 1;
    case 'line':
      return distanceToLine(p, shape.from, shape.to) <= shape.width / 2;
    case 'polygon':
      return inPolygon(p, shape.points);
  }
}
