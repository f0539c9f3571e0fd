import { game } from '#engine';
import { gap, type Points, type RestMesh, shift } from '../grid.ts';
import { ClothBaseSimulator } from './ClothBaseSimulator.ts';
import { pushOut } from './obstacles.ts';

/** How much a point's own place counts against each place that one of its edges proposes. */
const OWN_WEIGHT = 0.2;
/** The speed that a finger gives in each pass. */
const PUSH = 0.2;

/** A cloth that falls freely and is then pulled back towards the lengths of its edges; what that moves goes into its speed. */
export class ClothNormalPBDSimulator extends ClothBaseSimulator {
  m_Mass = 1;
  /** How much of its speed a point keeps from frame to frame. */
  m_Damping = 0.99;

  /** Two points an edge, the lower first, the edges in rising order. */
  private m_VertexIndexPerEdge = new Uint32Array();
  private m_OriginLength = new Float64Array();
  private m_Velocity: Points = new Float64Array();
  /** 1 for a point that sits on its pin. */
  private fixed = new Uint8Array();
  /** For each point, the sum of the places that its edges propose, and how many they are. */
  private proposed: Points = new Float64Array();
  private proposals = new Uint8Array();

  protected override begin(mesh: RestMesh): void {
    const { vertices } = mesh;
    const edges = edgesOf(mesh);
    this.points = vertices;
    this.m_VertexIndexPerEdge = Uint32Array.from(edges.flat());
    this.m_OriginLength = Float64Array.from(edges, ([a, b]) => gap(vertices, a, b));
    this.m_Velocity = new Float64Array(vertices.length);
    this.proposed = new Float64Array(vertices.length);
    this.proposals = new Uint8Array(vertices.length / 3);
    this.fixed = new Uint8Array(vertices.length / 3);
  }

  protected override simulate(): void {
    this.fall();
    for (let pass = 0; pass < this.iterationCount; pass++) this.strainLimiting();
    this.collisionHandling();
  }

  private fall(): void {
    const { points, m_Velocity: speed, fixed, gravity, wind, timeStep } = this;
    const gust = 0.2 + 0.8 * game.random();
    const k = timeStep / this.m_Mass;
    for (let i = 0; i < fixed.length; i++) {
      fixed[i] = this.snapToPin(i) ? 1 : 0;
      if (fixed[i]) continue;
      for (let at = 3 * i; at < 3 * i + 3; at++) speed[at]! *= this.m_Damping;
      shift(
        speed,
        i,
        (gravity.x + wind.x * gust) * k,
        (gravity.y + wind.y * gust) * k,
        (gravity.z + wind.z * gust) * k,
      );
      for (let at = 3 * i; at < 3 * i + 3; at++) points[at]! += speed[at]! * timeStep;
    }
  }

  /** Moves every free point to the mean of what its edges propose. */
  private strainLimiting(): void {
    const { points, m_Velocity: speed, fixed, proposed, proposals, touchData, timeStep } = this;
    proposed.fill(0);
    proposals.fill(0);
    for (let edge = 0; edge < this.m_OriginLength.length; edge++) this.propose(edge);
    const push = touchData.pushes ? PUSH : 0;
    for (let i = 0; i < fixed.length; i++) {
      if (fixed[i]) continue;
      shift(speed, i, touchData.touchDir.x * push, touchData.touchDir.y * push, 0);
      for (let at = 3 * i; at < 3 * i + 3; at++) {
        const place = (OWN_WEIGHT * points[at]! + proposed[at]!) / (OWN_WEIGHT + proposals[i]!);
        speed[at]! += (place - points[at]!) / timeStep;
        points[at] = place;
      }
    }
  }

  /** An edge proposes where its ends would be at their distance of rest, around its present middle. */
  private propose(edge: number): void {
    const { points, proposed, proposals } = this;
    const a = this.m_VertexIndexPerEdge[2 * edge]!;
    const b = this.m_VertexIndexPerEdge[2 * edge + 1]!;
    const length = gap(points, a, b);
    if (length === 0) return;
    const scale = this.m_OriginLength[edge]! / length;
    for (let axis = 0; axis < 3; axis++) {
      const p = points[3 * a + axis]!;
      const q = points[3 * b + axis]!;
      proposed[3 * a + axis]! += (p + q + (p - q) * scale) / 2;
      proposed[3 * b + axis]! += (p + q - (p - q) * scale) / 2;
    }
    proposals[a]!++;
    proposals[b]!++;
  }

  /** Pinned points are pushed too; their pins take them back in the next frame. */
  private collisionHandling(): void {
    const { points, m_Velocity: speed, colliderList, timeStep } = this;
    for (let c = 0; c < colliderList.length; c++) {
      for (let i = 0; i < this.fixed.length; i++) {
        const x = points[3 * i]!;
        const y = points[3 * i + 1]!;
        pushOut(points, i, colliderList[c]!, 'post');
        shift(speed, i, (points[3 * i]! - x) / timeStep, (points[3 * i + 1]! - y) / timeStep, 0);
      }
    }
  }
}

/** Each side of the triangles once. */
function edgesOf({ indices, vertices }: RestMesh): [number, number][] {
  const count = vertices.length / 3;
  const keys = Array.from(indices, (a, at) => {
    const b = indices[at % 3 === 2 ? at - 2 : at + 1]!;
    return Math.min(a, b) * count + Math.max(a, b);
  });
  return [...new Set(keys)].sort((a, b) => a - b).map((key) => [Math.floor(key / count), key % count]);
}
