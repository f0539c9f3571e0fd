import type { Node, ProgressBar, Touch } from '#engine';
import { keyOf, PrefixItemScene } from './PrefixItemScene.ts';

/** A scene wider than the screen below a bar that fills. An item that is dragged past the screen's edge takes the view along. */
export abstract class ProgressScene extends PrefixItemScene {
  progressNode!: ProgressBar;
  /** How far an item's edge lies from its middle for that, in its own widths, by key; usually a half. */
  protected edges: Record<string, number> = {};

  protected override follow(item: Node, touch: Touch): void {
    super.follow(item, touch);
    const half = this.world.root.width / 2;
    const edge = item.width * (this.edges[keyOf(item)] ?? 0.5) * this.content.scaleX * item.scaleX;
    const x = touch.x - half;
    const beyond = Math.abs(x) + edge - half;
    if (beyond > 0) this.viewport.pan(-Math.sign(x) * beyond, 0);
  }
}
