import { distance, type Node, type Vec2 } from '#engine';

/** Lays a line from one point to another. Its node is anchored at its left end and drawn along its width. */
export function stretchLine(line: Node, from: Vec2, to: Vec2): void {
  line.setPosition(from.x, from.y);
  line.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  line.width = distance(from, to);
}
