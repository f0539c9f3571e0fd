import { Container, Matrix, Mesh, MeshGeometry, Sprite as PixiSprite, type Shader, Texture } from 'pixi.js';
import type { Skeleton, SlotPose } from '../../skeleton/skeleton.ts';
import { textureOf } from '../textures.ts';
import type { Painter } from './painter.ts';
import { Shading } from './shading.ts';
import { triangles } from './sprite.ts';

const matrix = new Matrix();

/** A sprite that lies as a matrix says, which PixiJS would take apart and put together again at every frame. */
class SlotSprite extends PixiSprite {
  place(at: SlotPose['matrix']): void {
    this.localTransform.set(...at);
    this._onUpdate();
  }
  override updateLocalTransform(): void {}
}

/** One sprite a slot. */
export class SkeletonPainter implements Painter {
  readonly view = new Container<SlotSprite>();

  constructor(private readonly skeleton: Skeleton) {}

  update(): void {
    const { view, skeleton } = this;
    const pose = skeleton.pose();
    while (view.children.length < pose.length) view.addChild(new SlotSprite());
    view.children.forEach((sprite, i) => {
      const slot = pose[i];
      sprite.visible = Boolean(slot?.picture);
      if (!slot?.picture) return;
      sprite.texture = textureOf(slot.picture);
      sprite.anchor.set(slot.pivotX, slot.pivotY);
      sprite.place(slot.matrix);
      sprite.alpha = slot.alpha;
      sprite.tint = slot.tint;
    });
    view.tint = skeleton.node.color;
  }

  destroy(): void {
    this.view.destroy({ children: true });
  }
}

const PLAIN = { mode: 'simple', fill: 1, fillFrom: 'left' } as const;

/** A slot's picture drawn by a shader. */
class ShadedSlot {
  readonly view = new Mesh<MeshGeometry, Shader>({ geometry: new MeshGeometry({}), texture: Texture.EMPTY });
  readonly shading = new Shading(this.view);

  show({ picture, pivotX, pivotY, matrix: place, alpha, tint }: SlotPose, material: Skeleton['material']): void {
    const { view, shading } = this;
    view.visible = picture !== null;
    if (!picture) return;
    const texture = textureOf(picture);
    const { width, height } = texture.orig;
    if (view.texture !== texture) {
      view.geometry.destroy(true);
      view.geometry = triangles(PLAIN, texture, [width, height]);
      view.texture = texture;
    }
    view.setFromMatrix(matrix.set(...place).append(corner.identity().translate(-pivotX * width, -pivotY * height)));
    view.alpha = alpha;
    view.tint = tint;
    shading.use(material);
  }

  destroy(): void {
    this.view.geometry.destroy(true);
    this.view.destroy();
    this.shading.destroy();
  }
}
const corner = new Matrix();

/** An armature with a material. */
export class ShadedSkeletonPainter implements Painter {
  readonly view = new Container();
  private readonly slots: ShadedSlot[] = [];

  constructor(private readonly skeleton: Skeleton) {}

  update(): void {
    const { view, skeleton, slots } = this;
    const pose = skeleton.pose();
    while (slots.length < pose.length) {
      const slot = new ShadedSlot();
      slots.push(slot);
      view.addChild(slot.view);
    }
    slots.forEach((slot, i) => {
      const now = pose[i];
      if (now) slot.show(now, skeleton.material);
      else slot.view.visible = false;
    });
    view.tint = skeleton.node.color;
  }

  look(): boolean {
    return this.slots.map(({ shading }) => shading.look()).includes(true);
  }

  destroy(): void {
    for (const slot of this.slots) slot.destroy();
    this.view.destroy();
  }
}
