import { Graphics } from 'pixi.js';
import type { Drawing, ShapeLook } from '../../components/drawing.ts';
import type { Shape } from '../../components/shapes.ts';
import type { Painter } from './painter.ts';

export class DrawingPainter implements Painter {
  readonly view = new Graphics({ scale: { x: 1, y: -1 } });

  constructor(private readonly drawing: Drawing) {}

  update(): void {
    this.view.clear();
    for (const shape of this.drawing.shapes) drawShape(this.view, shape, shape.look);
    this.view.tint = this.drawing.node.color;
  }

  destroy(): void {
    this.view.destroy();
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
