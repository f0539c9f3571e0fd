import { FRAMES_A_SECOND, type Node, type Touch, type TouchEvent } from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';
import { fadeOut } from '#script/view/base/moves.ts';
import { type StoryScene, TAP_TRAVEL } from '../StoryScene/StoryScene.ts';
import { inView, masksIn, XrayLens } from './XrayLens.ts';

/** Held further than this from the middle of the view, the lens scrolls the scene. */
const EDGE = 320;

export interface HandLensRule {
  /** What the scene scrolls by in a frame, over its scale. */
  scrollStep: number;
  moved(touch: Touch): void;
  tapped(touch: Touch): void;
}

/** A lens that lies on the scene and is dragged there. When the scene moves, it keeps its place on the screen. */
export class HandLens extends XrayLens {
  /** A finger has it. */
  isTouck = false;
  private travel = 0;
  /** The scale of the scene when it last moved: a zoom does not carry the lens. */
  private zoom: number;

  constructor(
    private readonly story: StoryScene,
    maskItem: Node,
    private readonly rule: HandLensRule,
  ) {
    super(maskItem);
    this.zoom = story.content.scale;
  }

  /** From now on it can be dragged. */
  setMask(): void {
    const { maskItem, story } = this;
    followFinger(maskItem, this, { down: this.onPress, move: this.onMove, up: this.onRelease });
    story.viewport.node.on('shift', this.carry, this);
    story.schedule((dt) => this.checkMoveScene(dt));
  }
  /** The lens shows, and sees through these things, too. */
  openMask(things: readonly Node[]): void {
    const { maskItem } = this;
    const masks = masksIn(things).filter((mask) => !this.maskArr.includes(mask));
    for (const mask of masks) mask.setSize(maskItem.width, maskItem.height);
    this.maskArr = [...this.maskArr, ...masks];
    maskItem.active = true;
    this.keepInView();
  }

  private onPress(): void {
    this.isTouck = this.story.viewport.hold();
    this.travel = 0;
  }
  private onMove({ touch }: TouchEvent): void {
    if (!this.isTouck) return;
    this.travel += Math.hypot(touch.dx, touch.dy);
    // No tap on what lies beneath its sign.
    if (this.travel > TAP_TRAVEL) this.story.world.touches.take(touch, this.maskItem);
    this.moveBy(touch.dx, touch.dy);
    this.rule.moved(touch);
  }
  private onRelease({ touch, target }: TouchEvent): void {
    if (!this.isTouck) return;
    this.isTouck = false;
    this.story.viewport.letGo();
    const sign = this.maskItem.child('用法');
    if (this.travel > TAP_TRAVEL) fadeOut(sign, 0.5);
    else if (target !== sign) this.rule.tapped(touch); // a tap on that is meant for what lies beneath
  }

  private checkMoveScene(dt: number): void {
    const { content, viewport } = this.story;
    this.zoom = content.scale;
    if (!this.isTouck) return;
    const step = (this.rule.scrollStep * FRAMES_A_SECOND * dt) / content.scale;
    const push = (off: number): number => (Math.abs(off) > EDGE ? -Math.sign(off) * step : 0);
    const { x, y } = content.toParent({ x: this.maskItem.x, y: this.maskItem.y });
    if (push(x) || push(y)) viewport.pan(push(x), push(y));
  }
  private carry(dx: number, dy: number): void {
    if (!this.maskItem.active) return; // put away, it stays where it lay in the scene
    const { scale } = this.story.content;
    if (scale === this.zoom) this.moveBy(-dx, -dy);
    this.zoom = scale;
    this.keepInView();
  }
  /** Outside the view it would be lost: no panning brings it back. */
  private keepInView(): void {
    this.moveOnScreen(inView(this.maskItem.toWorld(), this.story.viewport.mask));
  }
}
