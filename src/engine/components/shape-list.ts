import { Component } from '../core/component.ts';
import type { Shape } from './shapes.ts';

/** Has shapes drawn one after another, the last in front. */
export abstract class ShapeList<T extends Shape> extends Component {
  declare shapes: readonly T[];
  /** The list that drawing adds to, so that no shape copies those before it. One that was given stays as it is. */
  private own: T[] = [];

  clear(): void {
    this.shapes = [];
  }

  protected draw(shape: T): this {
    if (this.shapes !== this.own) this.shapes = this.own = [...this.shapes];
    this.own.push(shape);
    this.changed();
    return this;
  }
}
