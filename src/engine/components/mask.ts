import type { Vec2 } from '../core/geometry.ts';
import { defineProperties } from '../core/properties.ts';
import { ShapeList } from './shape-list.ts';
import { covers, type Shape } from './shapes.ts';

/** Shows the node and its children only in a part of it. The children cannot be touched elsewhere, the node itself can. */
export class Mask extends ShapeList<Shape> {
  /** The node's rectangle, the ellipse in it, or the shapes drawn. */
  declare shape: 'rect' | 'ellipse' | 'drawn';
  /** Shows what lies outside instead: drawn shapes erase. */
  declare inverted: boolean;

  override onEnable(): void {
    this.node.clip = (p) => this.inside(p) !== this.inverted;
  }
  override onDisable(): void {
    this.node.clip = null;
  }

  circle(x: number, y: number, radius: number): this {
    return this.ellipse(x, y, radius, radius);
  }
  ellipse(x: number, y: number, radiusX: number, radiusY: number): this {
    return this.draw({ kind: 'ellipse', x, y, radiusX, radiusY });
  }
  roundRect(x: number, y: number, width: number, height: number, radius: number): this {
    return this.draw({ kind: 'rect', x, y, width, height, radius });
  }
  /** With round caps. */
  line(x0: number, y0: number, x1: number, y1: number, width: number): this {
    return this.draw({ kind: 'line', from: { x: x0, y: y0 }, to: { x: x1, y: y1 }, width });
  }
  polygon(points: readonly Vec2[]): this {
    return this.draw({ kind: 'polygon', points });
  }

  private inside(p: Vec2): boolean {
    const { node, shape } = this;
    if (shape === 'rect') return node.containsLocal(p);
    if (shape === 'drawn') return this.shapes.some((s) => covers(s, p));
    const [x, y] = [(0.5 - node.anchorX) * node.width, (0.5 - node.anchorY) * node.height];
    return covers({ kind: 'ellipse', x, y, radiusX: node.width / 2, radiusY: node.height / 2 }, p);
  }
}
defineProperties(Mask, { shape: 'rect', inverted: false, shapes: [] });
