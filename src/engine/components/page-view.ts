import { clamp } from '../core/geometry.ts';
import type { Node } from '../core/node.ts';
import { settings } from '../core/settings.ts';
import type { TouchEvent } from '../core/touch.ts';
import { type Range, ScrollView } from './scroll-view.ts';
import { WheelPush } from './wheel-push.ts';

const TURN = 0.3;

/** The children of its content side by side, each in the middle, turned by a swipe. The node emits 'page' with the number turned to. */
export class PageView extends ScrollView {
  /** The page shown, from 0. */
  page = 0;
  /** The width for which the pages are laid out. */
  private step = 0;
  private readonly push = new WheelPush();

  get pageCount(): number {
    return this.content.children.length;
  }

  addPage(page: Node): void {
    this.content.addChild(page);
    this.arrange();
  }
  removeAllPages(): void {
    this.content.destroyChildren();
    this.page = 0;
    this.arrange();
  }
  turnTo(page: number, seconds = TURN): void {
    const next = clamp(page, 0, Math.max(0, this.pageCount - 1));
    const turned = next !== this.page;
    this.page = next;
    this.glideTo(this.placeOf(next), this.content.y, seconds);
    if (turned) this.node.emit('page', next);
  }

  override start(): void {
    this.arrange();
  }
  override update(dt: number): void {
    if (this.step !== this.frame.width) this.arrange();
    super.update(dt);
  }

  protected override range(): Range {
    return { x: [this.placeOf(this.pageCount - 1), this.placeOf(0)], y: [this.content.y, this.content.y] };
  }
  private get isAtRest(): boolean {
    return this.content.x === this.placeOf(this.page);
  }
  /** A push turns one page, and so does a notch of the wheel unless one is turning. */
  protected override roll(e: TouchEvent): void {
    if (this.push.begins(Math.abs(e.way), e.time, this.isAtRest)) this.turnTo(this.page - Math.sign(e.way));
    e.stopPropagation();
  }
  /** A swipe that was broken off ends like any other. */
  protected override glide(): void {
    if (!this.isAtRest) this.letGo();
  }

  /** Turns by one page after a throw, or when it was pulled more than half way. */
  protected override letGo(): void {
    const pulled = (this.placeOf(this.page) - this.content.x) / this.step;
    const thrown = -this.speed.x / this.step;
    this.turnTo(this.page + clamp(Math.round(pulled + thrown / 4), -1, 1));
  }

  private arrange(): void {
    this.step = this.frame.width;
    this.content.children.forEach((page, i) => {
      page.setPosition(i * this.step + (page.anchorX - 0.5) * page.width, (page.anchorY - 0.5) * page.height);
    });
    this.glideTo(this.placeOf(this.page), this.content.y, 0);
  }
  /** Where the content lies when that page shows. */
  private placeOf(page: number): number {
    return (0.5 - this.frame.anchorX) * this.frame.width - page * this.step;
  }
}
settings(PageView, { horizontal: true, vertical: false });
