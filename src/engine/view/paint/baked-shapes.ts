import { ImageSource, Mesh, MeshGeometry, type Shader, Texture } from 'pixi.js';
import { platform } from '#platform';
import type { Shape } from '../../components/shapes.ts';
import { boxAround, type Rect, type Vec2, within } from '../../core/geometry.ts';
import { Shading } from './shading.ts';

/** Room around the shapes, so that the picture seldom has to grow. */
const ROOM = 200;
/** Its longer side in pixels, at most; a pixel a unit otherwise. */
const LARGEST = 2048;

/** Any number of a mask's shapes as one picture, which always costs the same to draw. */
export class BakedShapes {
  readonly view: Mesh<MeshGeometry, Shader>;
  /** How many of the mask's shapes it holds. */
  count = 0;
  private readonly box: Rect;
  private readonly pen: CanvasRenderingContext2D;
  private readonly shading: Shading;

  /** An empty one with room for these. */
  constructor(shapes: readonly Shape[]) {
    const tight = boxAround(shapes.flatMap(reach));
    const [x, y, width, height] = [tight.x - ROOM, tight.y - ROOM, tight.width + 2 * ROOM, tight.height + 2 * ROOM];
    this.box = { x, y, width, height };
    const density = Math.min(1, LARGEST / Math.max(width, height));
    const canvas = platform.canvas(Math.ceil(width * density), Math.ceil(height * density));
    this.pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    this.pen.scale(canvas.width / width, canvas.height / height);
    this.pen.translate(-x, -y);
    this.pen.lineCap = this.pen.lineJoin = 'round';

    const texture = new Texture({ source: new ImageSource({ resource: canvas as never }) });
    this.view = new Mesh<MeshGeometry, Shader>({ geometry: new MeshGeometry({}), texture, x, y }); // a unit square
    this.view.scale.set(width, height);
    this.shading = new Shading(this.view);
    this.shading.use(null, 'stencil');
  }

  /** Is there room for those of the shapes that it does not hold yet? */
  fits(shapes: readonly Shape[]): boolean {
    return shapes.slice(this.count).every((shape) => reach(shape).every((p) => within(p, this.box)));
  }

  /** Takes in those that it does not hold yet. */
  bake(shapes: readonly Shape[]): void {
    for (const shape of shapes.slice(this.count)) paint(this.pen, shape);
    this.count = shapes.length;
    this.view.texture.source.update();
  }

  destroy(): void {
    const { geometry, texture } = this.view;
    this.view.destroy();
    this.shading.destroy();
    geometry.destroy(true);
    texture.destroy(true);
  }
}

/** Points whose box holds the shape. */
function reach(shape: Shape): readonly Vec2[] {
  const around = ({ x, y }: Vec2, dx: number, dy = dx): Vec2[] => [
    { x: x - dx, y: y - dy },
    { x: x + dx, y: y + dy },
  ];
  if (shape.kind === 'polygon') return shape.points;
  if (shape.kind === 'ellipse') return around(shape, shape.radiusX, shape.radiusY);
  if (shape.kind === 'line') return [shape.from, shape.to].flatMap((end) => around(end, shape.width / 2));
  return [shape, { x: shape.x + shape.width, y: shape.y + shape.height }];
}

function paint(pen: CanvasRenderingContext2D, shape: Shape): void {
  let rim = 0;
  pen.beginPath();
  if (shape.kind === 'ellipse') {
    pen.ellipse(shape.x, shape.y, shape.radiusX, shape.radiusY, 0, 0, 2 * Math.PI);
  } else if (shape.kind === 'rect') {
    // Round corners are the rim of a smaller rectangle: older phones know no other way.
    rim = Math.min(2 * (shape.radius ?? 0), shape.width, shape.height);
    pen.rect(shape.x + rim / 2, shape.y + rim / 2, shape.width - rim, shape.height - rim);
  } else {
    if (shape.kind === 'line') rim = shape.width;
    for (const { x, y } of shape.kind === 'line' ? [shape.from, shape.to] : shape.points) pen.lineTo(x, y);
  }
  pen.fill();
  if (rim === 0) return;
  pen.lineWidth = rim;
  pen.stroke();
}
