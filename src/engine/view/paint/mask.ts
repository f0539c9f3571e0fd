import { Container, Graphics } from 'pixi.js';
import type { Mask } from '../../components/mask.ts';
import type { Shape } from '../../components/shapes.ts';
import { BakedShapes } from './baked-shapes.ts';
import { drawShape } from './drawing.ts';
import type { Painter } from './painter.ts';

/** So many shapes are drawn one by one; then they are baked into a picture, so that no stroke costs more than the first. */
const LOOSE = 32;
const WHITE = { fill: 0xffffff };

/** The shape that cuts off the node; the tree hangs it where it works. */
export class MaskPainter implements Painter {
  readonly view = new Container({ scale: { x: 1, y: -1 } });
  /** How many shapes it shows, and the last of them. */
  private count = 0;
  private last: Shape | undefined;
  private baked: BakedShapes | null = null;
  /** What has been drawn since the last baking. */
  private readonly loose: Graphics[] = [];

  constructor(private readonly mask: Mask) {}

  /** Cuts off a node's box, unless the mask is off. */
  cut(box: Container): void {
    if (this.mask.enabled) box.setMask({ mask: this.view, inverse: this.mask.inverted });
    else box.mask = null;
    this.view.visible = this.mask.enabled;
  }

  update(): void {
    const shapes = this.mask.shape === 'drawn' ? this.mask.shapes : [this.whole()];
    if (shapes[this.count - 1] !== this.last) this.clear(); // not the same with more behind them
    if (shapes.length - (this.baked?.count ?? 0) > LOOSE) this.bake(shapes);
    else if (shapes.length > this.count) this.add(shapes.slice(this.count));
    this.count = shapes.length;
    this.last = shapes[this.count - 1];
  }

  destroy(): void {
    this.clear();
    this.view.destroy();
  }

  private add(shapes: readonly Shape[]): void {
    const piece = this.view.addChild(new Graphics());
    for (const shape of shapes) drawShape(piece, shape, WHITE);
    this.loose.push(piece);
  }

  private bake(shapes: readonly Shape[]): void {
    if (!this.baked?.fits(shapes)) {
      const larger = new BakedShapes(shapes); // first: where that fails, what is there stays
      this.clear();
      this.baked = larger;
    }
    this.baked.bake(shapes);
    this.dropLoose();
    this.view.addChild(this.baked.view);
  }

  private clear(): void {
    this.dropLoose();
    this.baked?.destroy();
    this.baked = null;
    this.count = 0;
    this.last = undefined;
  }
  private dropLoose(): void {
    for (const piece of this.loose.splice(0)) piece.destroy();
  }

  private whole(): Shape {
    const { width, height, anchorX, anchorY } = this.mask.node;
    const [x, y] = [-anchorX * width, -anchorY * height];
    if (this.mask.shape === 'rect') return { kind: 'rect', x, y, width, height };
    return { kind: 'ellipse', x: x + width / 2, y: y + height / 2, radiusX: width / 2, radiusY: height / 2 };
  }
}
