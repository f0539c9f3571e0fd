import type { Points, Vec3 } from '#script/outside/cloth/grid.ts';

/**
 * A vector to reckon in: every operation writes into it, so that a formula reads as it is written and makes no object. It
 * moves points by itself: by way of `put` and `shift` a frame takes a third longer.
 */
export class Vector implements Vec3 {
  x = 0;
  y = 0;
  z = 0;

  get length(): number {
    return Math.sqrt(this.dot(this));
  }

  set(x: number, y: number, z: number): this {
    this.x = x;
    this.y = y;
    this.z = z;
    return this;
  }

  /** Becomes the point with that number. */
  read(points: Points, i: number): this {
    return this.set(points[3 * i]!, points[3 * i + 1]!, points[3 * i + 2]!);
  }

  /** Becomes the way from one point to another. */
  between(points: Points, from: number, to: number): this {
    return this.set(
      points[3 * to]! - points[3 * from]!,
      points[3 * to + 1]! - points[3 * from + 1]!,
      points[3 * to + 2]! - points[3 * from + 2]!,
    );
  }

  /** Becomes a x b. */
  cross(a: Vec3, b: Vec3): this {
    return this.set(a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x);
  }

  /** Grows by so many times another. */
  add(other: Vec3, times: number): this {
    return this.set(this.x + other.x * times, this.y + other.y * times, this.z + other.z * times);
  }

  scale(factor: number): this {
    return this.set(this.x * factor, this.y * factor, this.z * factor);
  }

  /** Takes the length 1, unless it has none. */
  normalise(): this {
    const length = this.length || 1;
    return this.set(this.x / length, this.y / length, this.z / length);
  }

  dot(other: Vec3): number {
    return this.x * other.x + this.y * other.y + this.z * other.z;
  }

  /** Sets the point with that number. */
  write(points: Points, i: number): void {
    points[3 * i] = this.x;
    points[3 * i + 1] = this.y;
    points[3 * i + 2] = this.z;
  }

  /** Moves the point with that number by so many times this. */
  addTo(points: Points, i: number, times: number): void {
    points[3 * i]! += this.x * times;
    points[3 * i + 1]! += this.y * times;
    points[3 * i + 2]! += this.z * times;
  }
}
