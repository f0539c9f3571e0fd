/** Everything that can be attached to a node, known by name to the prefabs. */
import { register } from '../assets/prefab.ts';
import { Button } from './button.ts';
import { CameraFollow } from './camera-follow.ts';
import { Collider } from './collider.ts';
import { Drawing } from './drawing.ts';
import { EditBox } from './edit-box.ts';
import { FrameAnimation } from './frame-animation.ts';
import { Label } from './label.ts';
import { Layout } from './layout.ts';
import { Mask } from './mask.ts';
import { Mesh } from './mesh.ts';
import { PageView } from './page-view.ts';
import { Particles } from './particles.ts';
import { ProgressBar } from './progress-bar.ts';
import { RichText } from './rich-text.ts';
import { ScrollView } from './scroll-view.ts';
import { Sprite } from './sprite.ts';
import { TouchBlocker } from './touch-blocker.ts';
import { Widget } from './widget.ts';

// biome-ignore format: one table
register({
  Button, CameraFollow, Collider, Drawing, EditBox, FrameAnimation, Label, Layout, Mask, Mesh, PageView, Particles,
  ProgressBar, RichText, ScrollView, Sprite, TouchBlocker, Widget,
});

export { Button, type ClickHandler, callHandlers } from './button.ts';
export { CameraFollow } from './camera-follow.ts';
export { Collider, type ColliderShape } from './collider.ts';
export { Drawing, type DrawnShape, type ShapeLook } from './drawing.ts';
export { EditBox } from './edit-box.ts';
export { FrameAnimation, type FrameClip } from './frame-animation.ts';
export { Label } from './label.ts';
export { Layout } from './layout.ts';
export { dictionary, inRows } from './line-breaks.ts';
export { Mask } from './mask.ts';
export { Material, type ShaderValue } from './material.ts';
export { Mesh } from './mesh.ts';
export { NodePool } from './node-pool.ts';
export { PageView } from './page-view.ts';
export { type ParticleStyle, Particles } from './particles.ts';
export { ProgressBar } from './progress-bar.ts';
export { type RichPart, RichText } from './rich-text.ts';
export { ScrollView } from './scroll-view.ts';
export type { Shape } from './shapes.ts';
export { Sprite } from './sprite.ts';
export type { FontName } from './text-measure.ts';
export { TouchBlocker } from './touch-blocker.ts';
export { Widget } from './widget.ts';
