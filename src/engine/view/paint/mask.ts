import { Container, Graphics } from 'pixi.js';
import type { Mask } from '../../components/mask.ts';
import type { Shape } from '../../components/shapes.ts';
import { drawShape } from './drawing.ts';
import type { Painter } from './painter.ts';

/** Shapes of a drawn mask that are kept in one piece: only the last piece is made anew when one more is drawn. */
const PIECE = 64;
const WHITE = { fill: 0xffffff, line: 0xffffff };

/** The shape that cuts off the node; the tree hangs it where it works. */
export class MaskPainter implements Painter {
  readonly view = new Container({ scale: { x: 1, y: -1 } });
  private drawn: readonly Shape[] = [];

  constructor(private readonly mask: Mask) {}

  /** Cuts off a node's box, unless the mask is off. */
  cut(box: Container): void {
    if (this.mask.enabled) box.setMask({ mask: this.view, inverse: this.mask.inverted });
    else box.mask = null;
    this.view.visible = this.mask.enabled;
  }

  update(): void {
    const shapes = this.mask.shape === 'drawn' ? this.mask.shapes : [this.whole()];
    // Whole pieces whose shapes are the same as before stay.
    let kept = 0;
    while (
      (kept + 1) * PIECE <= this.drawn.length &&
      shapes[(kept + 1) * PIECE - 1] === this.drawn[(kept + 1) * PIECE - 1]
    )
      kept++;
    for (const piece of this.view.children.slice(kept)) piece.destroy();
    for (let at = kept * PIECE; at < shapes.length; at += PIECE) {
      const piece = this.view.addChild(new Graphics());
      for (const shape of shapes.slice(at, at + PIECE)) drawShape(piece, shape, WHITE);
    }
    this.drawn = shapes;
  }

  destroy(): void {
    this.view.destroy({ children: true });
  }

  private whole(): Shape {
    const { width, height, anchorX, anchorY } = this.mask.node;
    const [x, y] = [-anchorX * width, -anchorY * height];
    if (this.mask.shape === 'rect') return { kind: 'rect', x, y, width, height };
    return { kind: 'ellipse', x: x + width / 2, y: y + height / 2, radiusX: width / 2, radiusY: height / 2 };
  }
}
