import { Component, clamp, distance, type Mask, type Node, type Rect, type TouchEvent, type Vec2 } from '#engine';
import { followFinger } from '../followFinger.ts';

/** A square of the ticket, in its coordinates. */
export interface ScratchCell {
  readonly rect: Rect;
  /** The brush has touched it. */
  isHit: boolean;
}

/** The brush is tried on the cells at least every so many units of its way. */
const STEP = 4;

/** The cover of a scratch ticket. The finger on its node rubs it off; after each move the node emits 'scratch'. */
export class ScratchCover extends Component {
  /** An inverted, drawn mask around the cover's picture, its anchor on the ticket's. */
  mask!: Mask;
  /** What is measured, anchored in its middle; the node itself when there is none. */
  ticket: Node | null = null;
  /** The side of a cell. Those on the right and at the top may reach beyond the ticket. */
  cellSize = 60;
  /** The radii of the brush. */
  brush: Vec2 = { x: 30, y: 30 };

  /** Column by column, from the lower left. */
  cells: readonly ScratchCell[] = [];
  private rows = 0;
  private hits = 0;
  /** Where the stroke has come to. */
  private last: Vec2 | null = null;

  private get measured(): Node {
    return this.ticket ?? this.node;
  }

  override onLoad(): void {
    if (this.cells.length === 0) this.reset();
  }
  override onEnable(): void {
    followFinger(this.node, this, { down: this.rub, move: this.rub, up: this.lift });
  }
  override onDisable(): void {
    this.node.offOwner(this);
    this.lift();
  }

  /** A whole cover, and new cells. */
  reset(): void {
    const { cellSize: side } = this;
    const { width, height } = this.measured;
    this.rows = Math.ceil(height / side);
    this.cells = Array.from({ length: Math.ceil(width / side) * this.rows }, (_, i) => {
      const [column, row] = [Math.floor(i / this.rows), i % this.rows];
      return {
        rect: { x: column * side - width / 2, y: row * side - height / 2, width: side, height: side },
        isHit: false,
      };
    });
    this.hits = 0;
    this.mask.clear();
    this.lift();
  }

  /** The share of the cells that the brush has touched, in percent. */
  calcProgress(): number {
    return (100 * this.hits) / Math.max(1, this.cells.length);
  }

  /** Takes the stroke on to a point of the ticket. */
  clearMask(to: Vec2): void {
    const from = this.last ?? to;
    this.last = to;
    this.erase(from, to);
    const steps = Math.max(1, Math.ceil(distance(from, to) / STEP));
    for (let i = 1; i <= steps; i++)
      this.hit({ x: from.x + ((to.x - from.x) * i) / steps, y: from.y + ((to.y - from.y) * i) / steps });
  }

  /** The brush at its new place, and the band that it has swept on the way. */
  private erase(from: Vec2, to: Vec2): void {
    const { x: rx, y: ry } = this.brush;
    this.mask.ellipse(to.x, to.y, rx, ry);
    const [dx, dy] = [(to.x - from.x) / rx, (to.y - from.y) / ry];
    const length = Math.hypot(dx, dy);
    if (length === 0) return;
    const edge = ({ x, y }: Vec2, side: number): Vec2 => ({
      x: x - (side * rx * dy) / length,
      y: y + (side * ry * dx) / length,
    });
    this.mask.polygon([edge(from, 1), edge(to, 1), edge(to, -1), edge(from, -1)]);
  }

  private hit(at: Vec2): void {
    const { cellSize: side, brush, rows } = this;
    const { width, height } = this.measured;
    const index = (place: number, length: number): number =>
      clamp(Math.floor((place + length / 2) / side), 0, Math.ceil(length / side) - 1);
    for (let column = index(at.x - brush.x, width); column <= index(at.x + brush.x, width); column++) {
      for (let row = index(at.y - brush.y, height); row <= index(at.y + brush.y, height); row++) {
        const cell = this.cells[column * rows + row];
        if (!cell || cell.isHit) continue;
        const { x, y } = cell.rect;
        const [dx, dy] = [clamp(at.x, x, x + side) - at.x, clamp(at.y, y, y + side) - at.y];
        cell.isHit = Math.hypot(dx / brush.x, dy / brush.y) < 1;
        if (cell.isHit) this.hits++;
      }
    }
  }

  private rub(e: TouchEvent): void {
    e.stopPropagation();
    this.clearMask(this.measured.toLocal(e.touch));
    if (e.type === 'touchmove') this.node.emit('scratch', this);
  }
  private lift(): void {
    this.last = null;
  }
}
