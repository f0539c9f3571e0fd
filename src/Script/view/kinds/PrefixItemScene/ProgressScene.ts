import type { Node, ProgressBar, Touch } from '#engine';
import { keyOf, PrefixItemScene } from './PrefixItemScene.ts';

/** The arrows, each with the way that the picture can still go. */
const ARROWS = { 左边: 1, 右边: -1 };
/** So few pixels more need no arrow: it would only lie on the things at that end. */
const LITTLE = 80;

/** A scene wider than the screen below a bar that fills. An item that is dragged past the screen's edge takes the view along. */
export abstract class ProgressScene extends PrefixItemScene {
  progressNode!: ProgressBar;
  /** How far an item's edge lies from its middle for that, in its own widths, by key; usually a half. */
  protected edges: Record<string, number> = {};

  override onLoad(): void {
    super.onLoad();
    this.schedule(() => this.pointOn(), 0.1);
  }
  /** How far the picture can go to each side. */
  private get beyond(): number {
    const { width, scale } = this.content;
    return Math.max(0, (width * scale - this.world.root.width) / 2);
  }
  /** Each arrow shows as long as there is more on its side. */
  private pointOn(): void {
    const end = this.beyond - LITTLE;
    for (const [arrow, way] of Object.entries(ARROWS)) this.part(arrow).active = way * this.content.x < end;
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
