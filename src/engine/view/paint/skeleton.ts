import { Container, Matrix, Sprite as PixiSprite } from 'pixi.js';
import type { Skeleton } from '../../skeleton/skeleton.ts';
import { textureOf } from '../textures.ts';
import type { Painter } from './painter.ts';

const matrix = new Matrix();

/** One sprite a slot. */
export class SkeletonPainter implements Painter {
  readonly view = new Container<PixiSprite>();

  constructor(private readonly skeleton: Skeleton) {}

  update(): void {
    const { view, skeleton } = this;
    const pose = skeleton.pose();
    while (view.children.length < pose.length) view.addChild(new PixiSprite());
    view.children.forEach((sprite, i) => {
      const slot = pose[i];
      sprite.visible = Boolean(slot?.picture);
      if (!slot?.picture) return;
      sprite.texture = textureOf(slot.picture);
      sprite.anchor.set(slot.pivotX, slot.pivotY);
      sprite.setFromMatrix(matrix.set(...slot.matrix));
      sprite.alpha = slot.alpha;
      sprite.tint = slot.tint;
    });
    view.tint = skeleton.node.color;
  }

  destroy(): void {
    this.view.destroy({ children: true });
  }
}
