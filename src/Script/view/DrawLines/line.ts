import { distance, type Node, type Vec2 } from '#engine';

/** Lays a line from one point to another. Its node is anchored at its left end and drawn along its width. */
export function stretchLine(line: Node, from: Vec2, to: Vec2): void {
  line.setPosition(from.x, from.y);
  line.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  line.width = distance(from, to);
}

/** Chalks for lines and cells, one for each answer. */
export const CHALKS = [
  0xb4a4f1, 0xf5e9a3, 0xaac9f2, 0xf3c29a, 0xaae6f2, 0xf3918e, 0xffd2d2, 0xe8986a, 0xffb3cc, 0xc8d3f0, 0xa8e57c, 0xacf2d0,
  0x96abf3, 0xe7a9f1,
] as const; // biome-ignore format: a table
