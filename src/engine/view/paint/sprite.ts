import { type BoundsData, MeshGeometry, Sprite as PixiSprite, type Texture } from 'pixi.js';
import type { Picture } from '../../assets/assets.ts';
import type { Sprite } from '../../components/sprite.ts';
import type { Node } from '../../core/node.ts';
import { cutUp } from '../quads.ts';
import { textureOf } from '../textures.ts';
import { placeCorner } from './corner.ts';
import type { Painter } from './painter.ts';
import { Triangles } from './triangles.ts';

/** Nothing but the picture, stretched to the node. */
export const isPlain = (s: Sprite): boolean => s.mode === 'simple' && !s.grey && !s.material;

export class PlainPicture implements Painter {
  readonly view = new FittedSprite();

  constructor(private readonly sprite: Sprite) {}

  update(): void {
    const { node, picture } = this.sprite;
    this.view.fit(node, textureOf(picture));
    this.view.tint = node.color;
  }

  destroy(): void {
    this.view.destroy();
  }
}

/** Fills its node's rectangle by itself, so that its scale stays free for the node's. */
class FittedSprite extends PixiSprite {
  private readonly quad = { minX: 0, minY: 0, maxX: 0, maxY: 0 };

  fit(n: Node, texture: Texture): void {
    const { orig, trim = orig } = texture;
    const [kx, ky] = [n.width / (orig.width || 1), n.height / (orig.height || 1)];
    const { quad } = this;
    quad.minX = trim.x * kx - n.anchorX * n.width;
    quad.minY = trim.y * ky - (1 - n.anchorY) * n.height;
    quad.maxX = quad.minX + trim.width * kx;
    quad.maxY = quad.minY + trim.height * ky;
    this.texture = texture;
    this.onViewUpdate();
  }
  override get visualBounds(): BoundsData {
    return this.quad;
  }
  protected override updateBounds(): void {
    const { minX, minY, maxX, maxY } = this.quad;
    this._bounds.set(minX, minY, maxX, maxY);
  }
}

/** A picture in triangles, from the upper left corner of a rectangle of that size. */
export function triangles(
  look: Parameters<typeof cutUp>[0],
  texture: Texture,
  size: readonly [width: number, height: number],
  borders?: Picture['borders'],
): MeshGeometry {
  const { orig, trim = orig } = texture;
  return new MeshGeometry(cutUp(look, { full: [orig.width, orig.height], part: trim, borders }, size));
}

/** In triangles, with a shader where it has a material. */
export class CutPicture extends Triangles {
  constructor(private readonly sprite: Sprite) {
    super();
  }

  update(): void {
    const { sprite, view } = this;
    const { node, picture } = sprite;
    const texture = textureOf(picture);
    // The geometry stays the same one: given another, a batched mesh keeps the texture places that it had before.
    const cut = triangles(sprite, texture, [node.width, node.height], picture?.borders);
    Object.assign(view.geometry, { positions: cut.positions, uvs: cut.uvs, indices: cut.indices });
    cut.destroy(true);
    view.texture = texture;
    view.tint = node.color;
    placeCorner(view, node);
    this.shading.use(sprite.material, sprite.grey ? 'grey' : '');
  }
}
