import { type Points, put, type RestMesh, shift } from '../grid.ts';
import { ClothBaseSimulator } from './ClothBaseSimulator.ts';
import { pushOut } from './obstacles.ts';

const MASS = 0.01;
/** The force of a spring at twice its length. */
const STIFFNESS = 15;
/** How much of its speed a particle keeps in one iteration. */
const DAMPING = 0.9;
/** The springs of smaller cells are too stiff for a whole step: the cloth would run off to infinity. */
const STABLE_CELL = 12;
/** The neighbours that a particle is tied to, in columns and rows: along the weave, across a cell, and over one point. */
const TIES = [[1, 0], [0, 1], [1, 1], [-1, 1], [2, 0], [0, 2]] as const; // biome-ignore format: a table

/** A cloth of particles and springs. Each particle moves at once, so that later ones see where earlier ones have got to. */
export class ClothNormalSimulator extends ClothBaseSimulator {
  gravityScale = 0.1;

  private velocities: Points = new Float64Array();
  /** 1 for a particle that sits on its pin. */
  private fixed = new Uint8Array();
  /** For each particle its springs: the particle at the other end, and the length at rest. */
  private connectSpringList: { other: number; initLength: number }[][] = [];
  /** Of the step that is being taken. */
  private dt = 0;
  private damping = DAMPING;

  protected override begin({ vertices }: RestMesh): void {
    const { width, height } = this.grid;
    this.points = vertices;
    this.velocities = new Float64Array(vertices.length);
    this.fixed = new Uint8Array(width * height);
    this.connectSpringList = Array.from(this.fixed, () => []);
    for (let i = 0; i < width * height; i++) {
      this.snapToPin(i);
      for (const [right, down] of TIES) {
        const [column, row] = [(i % width) + right, Math.floor(i / width) + down];
        if (column < 0 || column >= width || row >= height) continue;
        const length = Math.hypot(right * this.gridSpacing.width, down * this.gridSpacing.height);
        this.connectParticleBySpring(i, row * width + column, length);
      }
    }
  }

  protected override simulate(): void {
    const { fixed, gridSpacing } = this;
    const steps = Math.ceil(STABLE_CELL / Math.min(gridSpacing.width, gridSpacing.height));
    this.dt = this.timeStep / steps;
    this.damping = DAMPING ** (1 / steps);
    for (let i = 0; i < fixed.length; i++) fixed[i] = this.snapToPin(i) ? 1 : 0;
    for (let step = 0; step < this.iterationCount * steps; step++) {
      for (let i = 0; i < fixed.length; i++) if (!fixed[i]) this.advance(i);
    }
  }

  private connectParticleBySpring(a: number, b: number, initLength: number): void {
    this.connectSpringList[a]?.push({ other: b, initLength });
    this.connectSpringList[b]?.push({ other: a, initLength });
  }

  private advance(i: number): void {
    const { points, velocities, gravity, gravityScale, wind, touchData, colliderList, dt, damping } = this;
    const push = touchData.pushes ? 1 : 0;
    let fx = gravity.x * gravityScale + wind.x + touchData.touchDir.x * push;
    let fy = gravity.y * gravityScale + wind.y + touchData.touchDir.y * push;
    let fz = gravity.z * gravityScale + wind.z;
    const springs = this.connectSpringList[i]!;
    for (let s = 0; s < springs.length; s++) {
      const { other, initLength } = springs[s]!;
      const dx = points[3 * other]! - points[3 * i]!;
      const dy = points[3 * other + 1]! - points[3 * i + 1]!;
      const dz = points[3 * other + 2]! - points[3 * i + 2]!;
      const length = Math.sqrt(dx * dx + dy * dy + dz * dz);
      if (length === 0) continue;
      const pull = (STIFFNESS * (length - initLength)) / (initLength * length);
      fx += dx * pull;
      fy += dy * pull;
      fz += dz * pull;
    }
    const vx = velocities[3 * i]!;
    const vy = velocities[3 * i + 1]!;
    const vz = velocities[3 * i + 2]!;
    const wx = (vx + (fx / MASS) * dt) * damping;
    const wy = (vy + (fy / MASS) * dt) * damping;
    const wz = (vz + (fz / MASS) * dt) * damping;
    put(velocities, i, wx, wy, wz);
    shift(points, i, ((vx + wx) * dt) / 2, ((vy + wy) * dt) / 2, ((vz + wz) * dt) / 2);
    for (let c = 0; c < colliderList.length; c++) pushOut(points, i, colliderList[c]!, 'ball');
  }
}
