import { Container, Graphics } from 'pixi.js';
import type { Drawing, ShapeLook } from '../../components/drawing.ts';
import type { Shape } from '../../components/shapes.ts';
import type { Painter } from './painter.ts';

/** So many shapes share a piece: PixiJS builds all of it anew for each that is added. */
const PIECE = 8;

export class DrawingPainter implements Painter {
  readonly view = new Container<Graphics>({ scale: { x: 1, y: -1 } });
  /** The list that it shows, and how many of it: a list only ever grows. */
  private shapes: Drawing['shapes'] = [];
  private count = 0;

  constructor(private readonly drawing: Drawing) {}

  update(): void {
    const { view } = this;
    const { shapes, node } = this.drawing;
    if (shapes !== this.shapes) this.clear();
    this.shapes = shapes;
    for (const shape of shapes.slice(this.count)) {
      const piece = view.children[Math.floor(this.count++ / PIECE)] ?? view.addChild(new Graphics());
      drawShape(piece, shape, shape.look);
    }
    view.tint = node.color;
  }

  destroy(): void {
    this.clear();
    this.view.destroy();
  }

  private clear(): void {
    for (const piece of this.view.removeChildren()) piece.destroy();
    this.count = 0;
  }
}

/** Adds a shape; y goes up, so the drawing must be turned over. */
export function drawShape(to: Graphics, shape: Shape, { fill, line, width = 2, alpha = 1 }: ShapeLook): void {
  if (shape.kind === 'line') {
    to.moveTo(shape.from.x, shape.from.y).lineTo(shape.to.x, shape.to.y);
    to.stroke({ color: line ?? fill ?? 0, width: shape.width, alpha, cap: 'round' });
    return;
  }
  if (shape.kind === 'ellipse') to.ellipse(shape.x, shape.y, shape.radiusX, shape.radiusY);
  else if (shape.kind === 'polygon') to.poly([...shape.points]);
  else to.roundRect(shape.x, shape.y, shape.width, shape.height, shape.radius ?? 0);
  if (fill !== undefined) to.fill({ color: fill, alpha });
  if (line !== undefined) to.stroke({ color: line, width, alpha, join: 'round' });
}
