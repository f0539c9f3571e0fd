export interface Vec2 {
  x: number;
  y: number;
}

/** An upright rectangle: its lower left corner and its size. */
export interface Rect extends Vec2 {
  width: number;
  height: number;
}

export const distance = (a: Vec2, b: Vec2): number => Math.hypot(a.x - b.x, a.y - b.y);

/** Do two rectangles share an area? */
export const overlap = (a: Rect, b: Rect): boolean =>
  Math.min(a.x + a.width, b.x + b.width) > Math.max(a.x, b.x) &&
  Math.min(a.y + a.height, b.y + b.height) > Math.max(a.y, b.y);

/** Is the point in the rectangle, edges included? */
export const within = (p: Vec2, r: Rect): boolean =>
  p.x >= r.x && p.x <= r.x + r.width && p.y >= r.y && p.y <= r.y + r.height;

export const clamp = (v: number, low: number, high: number): number => Math.min(high, Math.max(low, v));

/** Is the point inside the polygon? */
export function inPolygon(p: Vec2, corners: readonly Vec2[]): boolean {
  let inside = false;
  let b = corners[corners.length - 1];
  for (const a of corners) {
    if (b && a.y > p.y !== b.y > p.y && p.x < ((b.x - a.x) * (p.y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
    b = a;
  }
  return inside;
}

/** How far a point is from the nearest point of the line between two others. */
export function distanceToLine(p: Vec2, a: Vec2, b: Vec2): number {
  const [dx, dy] = [b.x - a.x, b.y - a.y];
  const k = dx || dy ? clamp(((p.x - a.x) * dx + (p.y - a.y) * dy) / (dx * dx + dy * dy), 0, 1) : 0;
  return Math.hypot(a.x + k * dx - p.x, a.y + k * dy - p.y);
}

/** The smallest upright rectangle around the points. */
export function boxAround(points: readonly Vec2[]): Rect {
  const xs = points.map((p) => p.x);
  const ys = points.map((p) => p.y);
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}
