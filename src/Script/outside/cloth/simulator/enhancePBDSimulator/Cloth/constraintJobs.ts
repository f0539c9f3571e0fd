/** The jobs of one iteration. Two gather corrections, all from the same predicted places; the third applies them. */
import { Vector } from '#script/outside/cloth/simulator/enhancePBDSimulator/Utils/Vector.ts';
import { type ClothState, ConstraintType } from './ClothState.ts';
import { ClothStateJob } from './motionJobs.ts';

/** The stiffness of one iteration that adds up to `stiffness` in `count` of them. */
export const GetStiffnessForIteration = (stiffness: number, count: number): number =>
  1 - (1 - stiffness) ** (1 / count);

const edge = new Vector();

abstract class IterationJob extends ClothStateJob {
  constructor(
    cloth: ClothState,
    protected readonly iterateIndex: number,
  ) {
    super(cloth);
  }

  /** How much of an error this iteration mends: the later, the more. */
  protected share(stiffness: number): number {
    const count = this.cloth.setting.constraintSolverIteratorCount;
    return GetStiffnessForIteration(stiffness, count) / (count - this.iterateIndex);
  }
}

/** Draws the ends of an edge towards their distance of rest; the lighter one moves more. */
export class DistanceConstraintJob extends IterationJob {
  private compress = 0;
  private stretch = 0;

  override StartExcute(): void {
    this.compress = this.share(this.cloth.setting.compressStiffness);
    this.stretch = this.share(this.cloth.setting.stretchStiffness);
    super.StartExcute();
  }

  Execute(item: number): void {
    const { distanceConstraints, predictPositions, positionCorrects, masses } = this.cloth;
    const { vIndex0, vIndex1, restLength } = distanceConstraints[item]!;
    const { length } = edge.between(predictPositions, vIndex0, vIndex1);
    if (length === 0) return;
    const error = length - restLength;
    const pull =
      (error * (error < 0 ? this.compress : this.stretch)) / (length * (masses[vIndex0]! + masses[vIndex1]!));
    edge.addTo(positionCorrects, vIndex0, pull * masses[vIndex1]!);
    edge.addTo(positionCorrects, vIndex1, -pull * masses[vIndex0]!);
  }
}

/** Turns two triangles about their shared edge towards their angle of rest. */
export class BendConstaintsGenerateJob extends IterationJob {
  private bend = 0;

  override StartExcute(): void {
    this.bend = this.share(this.cloth.setting.bendStiffness);
    super.StartExcute();
  }

  /** In plain numbers and without calls, which would box them: most of a frame is spent here. */
  // biome-ignore format: one vector a line
  Execute(item: number): void {
    const { bendConstraints, predictPositions: at, positionCorrects: to, masses } = this.cloth;
    const { vIndex0, vIndex1, vIndex2, vIndex3, rest } = bendConstraints[item]!;
    // From the hinge's first end: to its other end (e), and to the tips of the two wings (a, b).
    const x = at[3 * vIndex0]!, y = at[3 * vIndex0 + 1]!, z = at[3 * vIndex0 + 2]!;
    const ex = at[3 * vIndex1]! - x, ey = at[3 * vIndex1 + 1]! - y, ez = at[3 * vIndex1 + 2]! - z;
    const ax = at[3 * vIndex2]! - x, ay = at[3 * vIndex2 + 1]! - y, az = at[3 * vIndex2 + 2]! - z;
    const bx = at[3 * vIndex3]! - x, by = at[3 * vIndex3 + 1]! - y, bz = at[3 * vIndex3 + 2]! - z;
    // The wings' normals m = e x a and n = e x b, and the squares of their lengths.
    const mx = ey * az - ez * ay, my = ez * ax - ex * az, mz = ex * ay - ey * ax;
    const nx = ey * bz - ez * by, ny = ez * bx - ex * bz, nz = ex * by - ey * bx;
    const mm = mx * mx + my * my + mz * mz, nn = nx * nx + ny * ny + nz * nz, mn = mx * nx + my * ny + mz * nz;
    const both = Math.sqrt(mm * nn);
    const cosine = mn / both;
    // Flat, or without an area: there is no way to turn them.
    if (!(cosine * cosine < 1)) return;
    // Of each normal, what stands across the other (u, v).
    const over = 1 / both, alongM = mn / mm, alongN = mn / nn;
    const ux = (nx - mx * alongM) * over, uy = (ny - my * alongM) * over, uz = (nz - mz * alongM) * over;
    const vx = (mx - nx * alongN) * over, vy = (my - ny * alongN) * over, vz = (mz - nz * alongN) * over;
    // How the angle changes with each corner: q2 = e x u, q3 = e x v, q1 = u x a + v x b, and q0 balances them.
    const x2 = ey * uz - ez * uy, y2 = ez * ux - ex * uz, z2 = ex * uy - ey * ux;
    const x3 = ey * vz - ez * vy, y3 = ez * vx - ex * vz, z3 = ex * vy - ey * vx;
    const x1 = uy * az - uz * ay + vy * bz - vz * by;
    const y1 = uz * ax - ux * az + vz * bx - vx * bz;
    const z1 = ux * ay - uy * ax + vx * by - vy * bx;
    const x0 = -x1 - x2 - x3, y0 = -y1 - y2 - y3, z0 = -z1 - z2 - z3;
    const w0 = 1 / masses[vIndex0]!, w1 = 1 / masses[vIndex1]!, w2 = 1 / masses[vIndex2]!, w3 = 1 / masses[vIndex3]!;
    const sum =
      w0 * (x0 * x0 + y0 * y0 + z0 * z0) + w1 * (x1 * x1 + y1 * y1 + z1 * z1) +
      w2 * (x2 * x2 + y2 * y2 + z2 * z2) + w3 * (x3 * x3 + y3 * y3 + z3 * z3);
    const turn = ((rest - Math.acos(cosine)) * Math.sqrt(1 - cosine * cosine) * this.bend) / Math.max(0.01, sum);
    if (!Number.isFinite(turn)) return;
    to[3 * vIndex0]! += x0 * turn * w0; to[3 * vIndex0 + 1]! += y0 * turn * w0; to[3 * vIndex0 + 2]! += z0 * turn * w0;
    to[3 * vIndex1]! += x1 * turn * w1; to[3 * vIndex1 + 1]! += y1 * turn * w1; to[3 * vIndex1 + 2]! += z1 * turn * w1;
    to[3 * vIndex2]! += x2 * turn * w2; to[3 * vIndex2 + 1]! += y2 * turn * w2; to[3 * vIndex2 + 2]! += z2 * turn * w2;
    to[3 * vIndex3]! += x3 * turn * w3; to[3 * vIndex3 + 1]! += y3 * turn * w3; to[3 * vIndex3 + 2]! += z3 * turn * w3;
  }
}

/** Ends an iteration: a pin goes before a contact, and both before the gathered correction. */
export class ConstraintsJob extends IterationJob {
  Execute(i: number): void {
    const { positions, predictPositions, positionCorrects, pinPositions, concatPositions, setting } = this.cloth;
    const held = this.cloth.constraintTypes[i]!;
    const way = this.iterateIndex / setting.constraintSolverIteratorCount;
    for (let at = 3 * i; at < 3 * i + 3; at++) {
      if (held & ConstraintType.Pin) predictPositions[at] = pinPositions[at]!;
      else if (held & ConstraintType.Collision)
        predictPositions[at] = positions[at]! + (concatPositions[at]! - positions[at]!) * way;
      else predictPositions[at]! += positionCorrects[at]!;
      positionCorrects[at] = 0;
    }
  }
}
