import type { Node, Touch, TouchEvent, Vec2 } from '#engine';
import { Carried } from '#script/view/base/carry/Carried.ts';
import { Hand } from '#script/view/base/carry/Hand.ts';
import { shakeHead, startle } from '#script/view/base/moves.ts';
import type { PictureViewport } from '#script/view/base/PictureViewport.ts';
import type { StoryScene } from './StoryScene.ts';

/** What a level hears of the fingers on its picture. */
export interface HeldRule {
  /** A finger has come down, also while the scene is locked. */
  touched?(touch: Touch): void;
  /** The same while it is not, before anything is taken. */
  pressed?(touch: Touch): void;
  /** One of the `things` has been taken. */
  taken?(thing: Node): void;
  /** It has been let go. True: it stays where it is, or where the level has put it. Otherwise it flies back. */
  dropped?(thing: Node, finger: Touch): boolean;
  /** It has flown back. */
  returned?(thing: Node): void;
  /** What is held lies in front of its siblings. */
  raises?: boolean;
}

const WAY_BACK = 0.25;

/**
 * The fingers on a picture that stands still while its scene is locked; only the wheel works then. A finger that comes down
 * on one of the `things` holds it, and near the window's sides the picture moves on under it.
 *
 *     readonly held = new HeldDrag(this, { raises: true, dropped: (thing, finger) => this.cook(thing, finger) });
 *     override view: ViewForm = { listener: this.held };
 */
export class HeldDrag extends Hand {
  /** What can be taken while it is shown; where two overlap, the later one. */
  things: Node[] = [];
  private readonly carried = new Map<Node, Carried>();

  constructor(
    private readonly story: StoryScene,
    private readonly rule: HeldRule = {},
  ) {
    super();
  }
  protected override get view(): PictureViewport {
    return this.story.viewport;
  }

  /** That finger holds the thing from now on. */
  take(thing: Node, finger: Touch): void {
    this.letGo();
    if (this.view.hold(finger)) this.hold(this.carriedBy(thing), finger);
  }
  protected override hold(thing: Carried, finger: Touch): void {
    super.hold(thing, finger);
    this.rule.taken?.(thing.node);
  }

  override onTouchStart(e: TouchEvent): void {
    const { story, rule } = this;
    if (!this.view.running) return;
    rule.touched?.(e.touch);
    if (!story.busy) {
      this.letGo();
      rule.pressed?.(e.touch);
      super.onTouchStart(e);
    } else this.reach(e.touch);
  }
  override onTouchMove(e: TouchEvent): void {
    if (!this.story.busy) super.onTouchMove(e);
  }
  /** A release in a locked scene goes unheard: its finger still counts in the next gesture. */
  override onTouchUp(e: TouchEvent): void {
    if (!this.story.busy) super.onTouchUp(e);
  }

  private carriedBy(thing: Node): Carried {
    const carried = this.carried.get(thing) ?? new Carried(thing, this.view, { inFront: this.rule.raises ? 999 : 0 });
    this.carried.set(thing, carried);
    return carried;
  }
  protected override under(finger: Vec2): Carried | undefined {
    const thing = this.things.findLast((thing) => thing.shown && this.view.CheckInRect(finger, thing));
    return thing && this.carriedBy(thing);
  }
  protected override dropped({ node }: Carried, finger: Touch): boolean {
    return this.rule.dropped?.(node, finger) ?? false;
  }
  protected override sendHome(thing: Carried): void {
    thing.node.run(thing.tapped ? startle() : shakeHead());
    thing.goHome(WAY_BACK, () => this.rule.returned?.(thing.node));
  }
}
