import { clamp } from '../core/geometry.ts';
import type { Node } from '../core/node.ts';
import { defineProperties } from '../core/properties.ts';
import type { Touch, TouchEvent } from '../core/touch.ts';
import { type Range, ScrollView } from './scroll-view.ts';
import { WheelPush } from './wheel-push.ts';

const TURN = 0.3;
/** A swipe turns the page when it comes so far, in pages: half a second of its throw counts. */
const ENOUGH = 0.25;
/** But so far it must really be pulled. */
const LEAST = 0.05;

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
  /** A push turns one page, and so does a notch of the wheel. A page that still turns can only be turned back. */
  protected override roll(e: TouchEvent): void {
    const isBack = e.way * (this.placeOf(this.page) - this.content.x) < 0;
    if (this.push.begins(Math.abs(e.way), e.time, this.isAtRest || isBack)) this.turnTo(this.page - Math.sign(e.way));
    e.stopPropagation();
  }
  /** A swipe that was broken off ends like any other. */
  protected override glide(): void {
    if (!this.isAtRest) this.letGo();
  }

  /** Turns by one page, or lets it fall back. */
  protected override letGo(): void {
    const pulled = (this.from.x - this.content.x) / this.step;
    const way = Math.sign(pulled);
    const comes = way * (pulled - this.speed.x / this.step / 2);
    this.turnTo(way * pulled > LEAST && comes > ENOUGH ? this.page + way : this.page);
  }

  /** Such a finger wants nothing of what lies beneath it, but may still turn the page: thumbs swipe in a bow. */
  protected override passBy(touch: Touch): void {
    this.world.touches.take(touch, this.node);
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
defineProperties(PageView, { horizontal: true, vertical: false });
