/** Which painter draws which component. The others only behave. */
import { Drawing, EditBox, Label, Mask, Mesh, Particles, RichText, Sprite } from '../components/index.ts';
import type { Component } from '../core/component.ts';
import { Skeleton } from '../skeleton/skeleton.ts';
import { DrawingPainter } from './paint/drawing.ts';
import { EditBoxPainter } from './paint/edit-box.ts';
import { MaskPainter } from './paint/mask.ts';
import { MeshPainter } from './paint/mesh.ts';
import type { PainterType } from './paint/painter.ts';
import { ParticlesPainter } from './paint/particles.ts';
import { ShadedSkeletonPainter, SkeletonPainter } from './paint/skeleton.ts';
import { CutPicture, isPlain, PlainPicture } from './paint/sprite.ts';
import { LabelPainter, RichTextPainter } from './paint/text.ts';

type Choice = (component: Component) => PainterType | null;
const table: [abstract new () => Component, Choice][] = [];
const draws = <C extends Component>(type: abstract new () => C, choose: (component: C) => PainterType<C>): void => {
  table.push([type, choose as unknown as Choice]);
};

draws(Sprite, (sprite) => (isPlain(sprite) ? PlainPicture : CutPicture));
draws(Drawing, () => DrawingPainter);
draws(Mask, () => MaskPainter);
draws(Label, () => LabelPainter);
draws(RichText, () => RichTextPainter);
draws(Skeleton, (skeleton) => (skeleton.material ? ShadedSkeletonPainter : SkeletonPainter));
draws(Particles, () => ParticlesPainter);
draws(Mesh, () => MeshPainter);
draws(EditBox, () => EditBoxPainter);

const known = new Map<unknown, Choice>();
const nothing: Choice = () => null;

/** What draws this component now, or null. */
export function painterOf(component: Component): PainterType | null {
  let choice = known.get(component.constructor);
  if (!choice) {
    choice = table.find(([type]) => component instanceof type)?.[1] ?? nothing;
    known.set(component.constructor, choice);
  }
  return choice(component);
}
