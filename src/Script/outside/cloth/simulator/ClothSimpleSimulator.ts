import { type Points, type RestMesh, shift } from '../grid.ts';
import { ClothBaseSimulator } from './ClothBaseSimulator.ts';
import { pushOut } from './obstacles.ts';

/** The sticks that a point can own. */
const LEFT = 1;
const UP = 2;
/** How much of its speed a point keeps from frame to frame. */
const KEEP = 0.99;

/** A flat cloth of points and sticks, moved by Verlet steps. A stick that is pulled too far tears. */
export class ClothSimpleSimulator extends ClothBaseSimulator {
  /** A longer stick tears, until the cloth is started anew. */
  tear_distance = 1000;
  gravityScale = 100;
  windScale = 100;

  /** Where the points were a frame ago. */
  private before: Points = new Float64Array();
  /** For each point, the sticks that it still has. */
  private sticks = new Uint8Array();

  protected override begin({ vertices }: RestMesh): void {
    this.points = vertices;
    this.before = vertices.slice();
    this.initSpring();
  }

  override isTorn(a: number, b: number): boolean {
    const apart = Math.abs(a - b);
    const stick = apart === 1 ? LEFT : apart === this.gridSize.width ? UP : 0;
    return (this.sticks[Math.max(a, b)]! & stick) !== stick;
  }

  protected override simulate(): void {
    const last = this.sticks.length - 1;
    for (let pass = 0; pass < this.iterationCount; pass++) {
      for (let i = last; i >= 0; i--) if (!this.snapToPin(i)) this.resolve_constraints(i);
    }
    for (let i = last; i >= 0; i--) this.advance(i);
  }

  private initSpring(): void {
    const { width, height } = this.grid;
    this.sticks = Uint8Array.from({ length: width * height }, (_, i) => (i % width ? LEFT : 0) | (i >= width ? UP : 0));
  }

  private resolve_constraints(i: number): void {
    const sticks = this.sticks[i]!;
    if (sticks & UP) this.resolve(i, UP);
    if (sticks & LEFT) this.resolve(i, LEFT);
  }

  /** Each end of the stick takes half of its error, also in the pass in which it tears. */
  private resolve(i: number, stick: number): void {
    const { points, gridSpacing } = this;
    const other = stick === UP ? i - this.gridSize.width : i - 1;
    const dx = points[3 * i]! - points[3 * other]!;
    const dy = points[3 * i + 1]! - points[3 * other + 1]!;
    const distance = Math.sqrt(dx * dx + dy * dy);
    if (distance === 0) return;
    if (distance > this.tear_distance) this.sticks[i]! &= ~stick;
    const half = ((stick === UP ? gridSpacing.height : gridSpacing.width) - distance) / distance / 2;
    shift(points, i, dx * half, dy * half, 0);
    shift(points, other, -dx * half, -dy * half, 0);
  }

  private advance(i: number): void {
    const { points, before, gravity, wind, colliderList } = this;
    if (this.touchData.pulls) this.followFinger(i);
    const x = points[3 * i]!;
    const y = points[3 * i + 1]!;
    const fall = (this.timeStep * this.timeStep) / 2;
    points[3 * i]! += KEEP * (x - before[3 * i]!) + (gravity.x * this.gravityScale + wind.x * this.windScale) * fall;
    points[3 * i + 1]! +=
      KEEP * (y - before[3 * i + 1]!) + (gravity.y * this.gravityScale + wind.y * this.windScale) * fall;
    before[3 * i] = x;
    before[3 * i + 1] = y;
    for (let c = 0; c < colliderList.length; c++) pushOut(points, i, colliderList[c]!, 'post');
  }

  /** A point near the finger takes the finger's last move as its speed. */
  private followFinger(i: number): void {
    const { touchPos, lastPos, touchInfluence, touchForce } = this.touchData;
    const x = this.points[3 * i]!;
    const y = this.points[3 * i + 1]!;
    if ((x - touchPos.x) ** 2 + (y - touchPos.y) ** 2 >= touchInfluence ** 2) return;
    this.before[3 * i] = x - (touchPos.x - lastPos.x) * touchForce;
    this.before[3 * i + 1] = y - (touchPos.y - lastPos.y) * touchForce;
  }
}
