import type { Node, ProgressBar, Touch } from '#engine';
import { lookToEnd } from '#script/view/kinds/StoryScene/effects.ts';
import { keyOf, PrefixItemScene } from './PrefixItemScene.ts';

const ARROWS = { left: '左边', right: '右边' } as const;

/** A scene wider than the screen below a bar that fills. An item that is dragged past the screen's edge takes the view along. */
export abstract class ProgressScene extends PrefixItemScene {
  progressNode!: ProgressBar;
  /** How far an item's edge lies from its middle for that, in its own widths, by key; usually a half. */
  protected edges: Record<string, number> = {};

  override onLoad(): void {
    super.onLoad();
    for (const side of ['left', 'right'] as const)
      this.part(ARROWS[side]).on('touchend', () => lookToEnd(this, side), this);
    this.schedule(() => this.pointOn(), 0.1);
  }
  /** Each arrow shows as long as there is more on its side. */
  private pointOn(): void {
    const { x, width, scale } = this.content;
    const beyond = (width * scale - this.world.root.width) / 2;
    this.part(ARROWS.left).active = x < beyond - 1;
    this.part(ARROWS.right).active = x > 1 - beyond;
  }

  protected override follow(item: Node, touch: Touch): void {
    super.follow(item, touch);
    const half = this.world.root.width / 2;
    const edge = item.width * (this.edges[keyOf(item)] ?? 0.5) * this.content.scaleX * item.scaleX;
    const x = touch.x - half;
    const beyond = Math.abs(x) + edge - half;
    if (beyond > 0) this.viewport.pan(-Math.sign(x) * beyond, 0);
  }
}
