import { boxAround, Collider, clamp, Node, type Rect, type Vec2 } from '#engine';

/** The side of a cell, in the world. */
const SIDE = 10;

/** Where the columns, or the rows, stand in an area of that length. */
export function gridLines(length: number): number[] {
  const rest = length % SIDE;
  const count = Math.ceil(length / SIDE);
  return Array.from({ length: count }, (_, i) => -length / 2 + SIDE * i + (rest && i === count - 1 ? 9 + rest / 2 : 5));
}

/** The cells of an area that a brush has not reached yet. A step only looks at those under the brush. */
export class Cells {
  /** How many are left, and how many there were. */
  left = 0;
  readonly total: number;

  private readonly xs: readonly number[];
  private readonly ys: readonly number[];
  /** Row by row: 1 while the cell is there. */
  private readonly there: Uint8Array;

  /** `on` says which point of a cell lies on the grid. With an outline, only the cells that touch it count. */
  constructor(
    private readonly area: Node,
    private readonly on: 'corner' | 'middle',
    outline: Collider | null = null,
  ) {
    this.xs = gridLines(area.width);
    this.ys = gridLines(area.height);
    const probe = new Node().setSize(SIDE, SIDE).add(Collider);
    const counts = ({ x, y }: Rect): boolean => {
      probe.node.setPosition(x + SIDE / 2, y + SIDE / 2);
      return outline?.hits(probe) ?? true;
    };
    this.there = Uint8Array.from({ length: this.xs.length * this.ys.length }, (_, i) => Number(counts(this.cell(i))));
    this.total = this.left = this.there.reduce((sum, there) => sum + there, 0);
  }

  /** Takes those whose corners all lie nearer than the radius to a world point; false when there is none. */
  takeCircle(at: Vec2, radius: number): boolean {
    const farthest = (from: number, middle: number): number => Math.max(middle - from, from + SIDE - middle);
    const covered = ({ x, y }: Rect): boolean => Math.hypot(farthest(x, at.x), farthest(y, at.y)) < radius;
    return this.take(around(at, 2 * radius, 2 * radius), covered);
  }
  /** Takes those that lie inside a rectangle around a world point, off its edges; false when there is none. */
  takeRect(at: Vec2, width: number, height: number): boolean {
    const box = around(at, width, height);
    const covered = ({ x, y }: Rect): boolean =>
      x > box.x && x + SIDE < box.x + width && y > box.y && y + SIDE < box.y + height;
    return this.take(box, covered);
  }

  private take(reach: Rect, covered: (cell: Rect) => boolean): boolean {
    const { xs, ys, there, left } = this;
    const own = boxAround(cornersOf(reach).map((corner) => this.area.toLocal(corner)));
    const [firstColumn, lastColumn] = linesNear(xs, own.x, own.width);
    const [firstRow, lastRow] = linesNear(ys, own.y, own.height);
    for (let row = firstRow; row <= lastRow; row++) {
      for (let i = row * xs.length + firstColumn; i <= row * xs.length + lastColumn; i++) {
        if (!there[i] || !covered(this.cell(i))) continue;
        there[i] = 0;
        this.left--;
      }
    }
    return this.left < left;
  }

  /** Where a cell lies in the world now. */
  private cell(i: number): Rect {
    const { xs, ys } = this;
    const point = this.area.toWorld({ x: xs[i % xs.length] ?? 0, y: ys[Math.floor(i / xs.length)] ?? 0 });
    return this.on === 'middle' ? around(point, SIDE, SIDE) : { ...point, width: SIDE, height: SIDE };
  }
}

/** A rectangle by its middle. */
export const around = ({ x, y }: Vec2, width: number, height: number): Rect => ({
  x: x - width / 2,
  y: y - height / 2,
  width,
  height,
});

const cornersOf = ({ x, y, width, height }: Rect): Vec2[] =>
  [x, x + width].flatMap((side) => [y, y + height].map((level) => ({ x: side, y: level })));

/** The first and the last of the lines that may lie in a stretch. */
function linesNear(lines: readonly number[], from: number, length: number): [first: number, last: number] {
  const index = (at: number): number => Math.floor((at - (lines[0] ?? 0)) / SIDE);
  return [Math.max(0, index(from) - 1), clamp(index(from + length) + 1, -1, lines.length - 1)];
}
