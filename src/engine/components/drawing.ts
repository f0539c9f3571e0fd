import type { Vec2 } from '../core/geometry.ts';
import { defineProperties } from '../core/properties.ts';
import { ShapeList } from './shape-list.ts';
import type { Shape } from './shapes.ts';

export interface ShapeLook {
  fill?: number;
  /** Colour of the outline, or of a line. */
  line?: number;
  /** Of the outline, or of a line. */
  width?: number;
  alpha?: number;
}
export type DrawnShape = Shape & { look: ShapeLook };

/** Vector shapes in the node's own coordinates. The node's colour tints them. */
export class Drawing extends ShapeList<DrawnShape> {
  rect(x: number, y: number, width: number, height: number, look: ShapeLook): this {
    return this.draw({ kind: 'rect', x, y, width, height, look });
  }
  roundRect(x: number, y: number, width: number, height: number, radius: number, look: ShapeLook): this {
    return this.draw({ kind: 'rect', x, y, width, height, radius, look });
  }
  circle(x: number, y: number, radius: number, look: ShapeLook): this {
    return this.ellipse(x, y, radius, radius, look);
  }
  ellipse(x: number, y: number, radiusX: number, radiusY: number, look: ShapeLook): this {
    return this.draw({ kind: 'ellipse', x, y, radiusX, radiusY, look });
  }
  /** With round caps. */
  line(x0: number, y0: number, x1: number, y1: number, look: ShapeLook): this {
    return this.draw({ kind: 'line', from: { x: x0, y: y0 }, to: { x: x1, y: y1 }, width: look.width ?? 2, look });
  }
  polygon(points: readonly Vec2[], look: ShapeLook): this {
    return this.draw({ kind: 'polygon', points, look });
  }
}
defineProperties(Drawing, { shapes: [] });
