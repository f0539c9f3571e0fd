import { clamp } from '#engine';
import type { Vec3 } from '#script/outside/cloth/grid.ts';

const LEAST = 0.01;

/** How the position-based cloth feels. What is set is kept within its range. */
export class ClothSetting {
  gravity: Vec3 = { x: 0, y: -9.8, z: 0 };
  private readonly values = { density: 1, iterations: 2, compress: 0.8, stretch: 0.8, bend: 0.1, damper: 1 };

  /** The mass of a unit of area, up to 1. */
  get density(): number {
    return this.values.density;
  }
  set density(value: number) {
    this.values.density = clamp(value, LEAST, 1);
  }

  /** How often a step goes over the constraints: an even number from 2 to 10. */
  get constraintSolverIteratorCount(): number {
    return this.values.iterations;
  }
  set constraintSolverIteratorCount(value: number) {
    const count = Math.round(clamp(value, 1, 10));
    this.values.iterations = count + (count % 2);
  }

  /** How firmly an edge resists being shortened, up to 1. */
  get compressStiffness(): number {
    return this.values.compress;
  }
  set compressStiffness(value: number) {
    this.values.compress = clamp(value, LEAST, 1);
  }

  /** How firmly an edge resists being lengthened, up to 1. */
  get stretchStiffness(): number {
    return this.values.stretch;
  }
  set stretchStiffness(value: number) {
    this.values.stretch = clamp(value, LEAST, 1);
  }

  /** How firmly two triangles keep their angle, up to 1. */
  get bendStiffness(): number {
    return this.values.bend;
  }
  set bendStiffness(value: number) {
    this.values.bend = clamp(value, LEAST, 1);
  }

  /** How much the air brakes, up to 10. */
  get damper(): number {
    return this.values.damper;
  }
  set damper(value: number) {
    this.values.damper = clamp(value, LEAST, 10);
  }
}
