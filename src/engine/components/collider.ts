import { Component } from '../core/component.ts';
import { boxAround, distance, distanceToLine, inPolygon, type Rect, type Vec2 } from '../core/geometry.ts';
import { defineProperties } from '../core/properties.ts';
import type { World } from '../core/world.ts';

/** In the node's own coordinates; x and y are those of the middle. */
export type ColliderShape =
  | { kind: 'box'; x: number; y: number; width: number; height: number }
  | { kind: 'circle'; x: number; y: number; radius: number }
  | { kind: 'polygon'; points: readonly Vec2[] };

/** A shape where it lies in the world: corners, or one middle and a radius. */
interface Body {
  points: readonly Vec2[];
  radius: number;
  box: Rect;
}

const running = new WeakMap<World, Set<Collider>>();

/** A shape that can touch others. Its node emits 'collide' with the other collider once when the two begin to touch. */
export class Collider extends Component {
  /** Without one, the node's rectangle. */
  declare shape: ColliderShape | null;

  private readonly touching = new Set<Collider>();

  override onEnable(): void {
    const all = running.get(this.world) ?? new Set();
    running.set(this.world, all.add(this));
  }
  override onDisable(): void {
    running.get(this.world)?.delete(this);
    this.touching.clear();
  }

  /** Do the two overlap now? */
  hits(other: Collider): boolean {
    return meet(this.body(), other.body());
  }
  /** Is this world point in it? */
  holds(world: Vec2): boolean {
    return meet(this.body(), { points: [world], radius: 0, box: { ...world, width: 0, height: 0 } });
  }

  override lateUpdate(): void {
    if (!this.node.listens('collide')) return;
    const body = this.body();
    for (const other of running.get(this.world) ?? []) {
      if (other === this) continue;
      if (!meet(body, other.body())) this.touching.delete(other);
      else if (!this.touching.has(other)) {
        this.touching.add(other);
        this.node.emit('collide', other);
        if (!this.running) return;
      }
    }
    for (const other of this.touching) if (!other.running) this.touching.delete(other);
  }

  private body(): Body {
    const { node } = this;
    const { width, height, anchorX, anchorY } = node;
    const shape = this.shape ?? { x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height, width, height, kind: 'box' };
    if (shape.kind === 'circle') {
      const middle = node.toWorld(shape);
      const radius = distance(middle, node.toWorld({ x: shape.x + shape.radius, y: shape.y }));
      const box = { x: middle.x - radius, y: middle.y - radius, width: 2 * radius, height: 2 * radius };
      return { points: [middle], radius, box };
    }
    const points = (shape.kind === 'polygon' ? shape.points : corners(shape)).map((p) => node.toWorld(p));
    return { points, radius: 0, box: boxAround(points) };
  }
}
defineProperties(Collider, { shape: null });

/** Of a box given by its middle. One without width or height has none, so that nothing hits it. */
function corners({ x, y, width, height }: Rect): Vec2[] {
  if (!width || !height) return [];
  const [left, right, low, top] = [x - width / 2, x + width / 2, y - height / 2, y + height / 2];
  return [
    { x: left, y: low },
    { x: right, y: low },
    { x: right, y: top },
    { x: left, y: top },
  ];
}

/** Do two bodies share a point? */
function meet(a: Body, b: Body): boolean {
  const [p, q] = [a.box, b.box];
  if (p.x > q.x + q.width || q.x > p.x + p.width || p.y > q.y + q.height || q.y > p.y + p.height) return false;
  const [first, second] = [a.points[0], b.points[0]];
  if (!first || !second) return false;
  if (inPolygon(first, b.points) || inPolygon(second, a.points)) return true;
  const reach = a.radius + b.radius;
  return sides(a.points).some(([p0, p1]) => sides(b.points).some(([q0, q1]) => apart(p0, p1, q0, q1) <= reach));
}
const sides = (points: readonly Vec2[]): [Vec2, Vec2][] =>
  points.map((p, i) => [p, points[(i + 1) % points.length] ?? p]);

/** The distance between two lines; either may be a point. */
function apart(p0: Vec2, p1: Vec2, q0: Vec2, q1: Vec2): number {
  const side = (a: Vec2, b: Vec2, c: Vec2): number => Math.sign((b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x));
  if (side(p0, p1, q0) * side(p0, p1, q1) < 0 && side(q0, q1, p0) * side(q0, q1, p1) < 0) return 0;
  return Math.min(
    distanceToLine(p0, q0, q1),
    distanceToLine(p1, q0, q1),
    distanceToLine(q0, p0, p1),
    distanceToLine(q1, p0, p1),
  );
}
