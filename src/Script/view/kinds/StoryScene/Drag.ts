import { FRAMES_A_SECOND, type Node, type Touch, type TouchEvent, type Vec2 } from '#engine';
import { Carried } from '#script/view/base/Carried.ts';
import { cameFrom, followFinger } from '#script/view/base/followFinger.ts';
import { arrive, shakeHead, startle } from '#script/view/base/moves.ts';
import type { StoryScene } from './StoryScene.ts';

/** How a thing is carried. A story has the same options for all its things; a single drag can differ. */
export interface DragOptions {
  /** A copy shows in its place, in front of everything in its parent, in the picture or on the screen. Null: the thing itself. */
  ghost: 'parent' | 'picture' | 'screen' | null;
  /** What must lie on a target: the finger, or the thing's own middle. */
  aim: 'finger' | 'middle';
  /** A locked scene 'freezes' it where it is, until it is let go once more; or only refuses the 'press'; or is 'ignored'. */
  lock: 'freezes' | 'press' | 'ignored';
  /**
   * Near the edge of the screen the scene moves on: 'carrying' the thing under the finger, or 'leaving' it in the scene; or
   * 'sideways' only, with the thing, and faster.
   */
  scrolls?: 'carrying' | 'leaving' | 'sideways' | false;
  /** So many seconds it flies home; usually it is there at once. */
  flies?: number;
  /** It is dropped also when it was only tapped. */
  tapDrops?: boolean;
}

export const drags = {
  /** Things in a scene that moves. */
  ghost: { ghost: 'parent', aim: 'finger', lock: 'freezes' },
  /** Things out of a bag, over a scene that stands still. */
  bag: { ghost: 'screen', aim: 'middle', lock: 'freezes' },
  /** The thing itself, which nothing stops once it is in the hand. */
  plain: { ghost: null, aim: 'finger', lock: 'press' },
  /** A name out of a bar. */
  label: { ghost: null, aim: 'finger', lock: 'ignored', tapDrops: true },
  /** The thing itself, in a picture much wider than the screen. */
  far: { ghost: null, aim: 'finger', lock: 'freezes', scrolls: 'sideways', flies: 0.25 },
} as const satisfies Record<string, DragOptions>;

/** What becomes of a thing that is dragged. Where nothing is said it goes home when it is let go, and shakes its head. */
export interface DragRule extends Partial<DragOptions> {
  /** Where it can be dropped: the first of these that is shown and aimed at takes it. */
  on?: readonly Node[];
  /** Asked of what is aimed at: does it take the thing just now? */
  when?(target: Node): boolean;
  /** One of them has taken it, `at` this place of its parent. */
  do?(target: Node, at: Vec2): void;
  /** After a hit it can be dragged again. */
  again?: boolean;
  /** After a hit it lies where it was dropped. */
  stays?: boolean;
  /** Let go anywhere else, it lies there and does not go home by itself. */
  laid?(home: Vec2): void;
  /** It was of no use there, and is on its way home unless it is `laid`. */
  missed?(): void;
  /** A finger has come down on it. */
  pressed?(touch: Touch): void;
  /** Its first move. */
  start?(): void;
  /** Each move. */
  moved?(touch: Touch): void;
  /** The drag is over, after `do`, `laid` or `missed`. */
  end?(): void;
  /** Moves only across, only up and down, or not at all: it is rubbed, pressed or turned. */
  along?: 'x' | 'y' | 'nowhere';
  /** A touch that hardly moves it is a tap on the picture, too. */
  passesTaps?: boolean;
}

/** How far from the middle of the screen its edge begins, and how fast the scene then moves: pixels a second. */
const EDGE = { x: 300, y: 450 };
const SCROLL = 4 * FRAMES_A_SECOND;
const IN_FRONT = 9999;

const dragOf = new WeakMap<Node, Drag>();

/** A thing that follows the finger, over everything else. */
export class Drag {
  private readonly thing: Carried;
  /** Since its first move. */
  private lifted = false;
  /** A finger that came too early. The scene stays under it, and it takes the thing as soon as it can. */
  private early: Touch | null = null;

  /** The drag of a node that has one. */
  static of(node: Node): Drag | undefined {
    return dragOf.get(node);
  }

  constructor(
    private readonly story: StoryScene,
    private readonly node: Node,
    private readonly rule: DragRule & DragOptions,
  ) {
    Drag.of(node)?.disable();
    dragOf.set(node, this);
    const { ghost, along, scrolls } = rule;
    this.thing = new Carried(node, story.viewport, {
      inFront: ghost ? 0 : IN_FRONT,
      along: along === 'nowhere' ? undefined : along,
      slides: scrolls === 'leaving',
    });
    followFinger(node, this, { down: this.onPress, move: this.onMove, up: this.onRelease });
  }

  /** It has another home from now on, and lies there unless it is in the hand. */
  moveHome(home: Vec2): void {
    this.thing.home = home;
    if (!this.lifted) this.goHome();
  }
  /** It can be dragged no more. Out of the hand it goes home. */
  disable(): void {
    dragOf.delete(this.node);
    this.node.offOwner(this);
    this.abandon();
  }

  private get frozen(): boolean {
    return this.rule.lock === 'freezes' && this.story.busy;
  }

  private onPress({ touch }: TouchEvent): void {
    const { story, rule, thing } = this;
    if (touch !== this.early && !story.viewport.hold(touch)) return;
    this.early = thing.flies || (story.busy && rule.lock !== 'ignored') ? touch : null;
    if (this.early) return;
    const { home } = thing;
    thing.take(touch, rule.along !== 'nowhere');
    thing.home = home ?? thing.home; // that is where it was first touched
    rule.pressed?.(touch);
  }

  private onMove(event: TouchEvent): void {
    const { rule, thing } = this;
    const { touch, target } = event;
    if (!thing.touch && target.contains(cameFrom(touch))) this.onPress(event);
    if (touch !== thing.touch || this.frozen || (touch.dx === 0 && touch.dy === 0)) return;
    const first = !this.lifted;
    if (first) this.lift();
    thing.move();
    if (rule.scrolls) this.scroll(touch);
    if (first) rule.start?.();
    if (this.lifted) rule.moved?.(touch);
  }

  private onRelease({ touch }: TouchEvent): void {
    const { story, node, rule, thing } = this;
    if (touch === this.early) story.viewport.letGo();
    if (touch !== thing.touch) return;
    this.letGo();
    if (this.frozen) {
      if (rule.along === 'nowhere') this.putDown();
      return;
    }
    const tapped = !this.lifted;
    if (!tapped || rule.tapDrops) this.drop(touch);
    else if (rule.along !== 'nowhere') node.run(startle()); // it wants to be dragged
    if (rule.passesTaps && thing.travel < story.viewport.tapTravel) story.viewport.node.emit('tap', touch);
  }

  private drop(touch: Touch): void {
    const { story, node, rule } = this;
    const at = { x: node.x, y: node.y };
    const target = rule.on?.find((part) => part.shown && this.aimsAt(part, touch) && rule.when?.(part) !== false);
    this.putDown();
    if (target ? !rule.stays : !rule.laid) this.goHome();
    if (target && !rule.again) story.disable(node);
    if (target) rule.do?.(target, at);
    else if (rule.laid) rule.laid(this.thing.home ?? at);
    else if (rule.along !== 'nowhere') node.run(shakeHead());
    if (!target) rule.missed?.();
    rule.end?.();
  }
  private aimsAt(target: Node, touch: Touch): boolean {
    if (this.rule.aim === 'middle') return target.contains(this.node.toWorld());
    return this.story.viewport.CheckInRect(touch, target);
  }

  private lift(): void {
    const { node, thing, story } = this;
    arrive(node);
    this.lifted = true;
    thing.ghost = this.makeGhost();
    if (thing.ghost) node.opacity = 1;
    story.schedule(this.watch);
  }
  private makeGhost(): Node | null {
    const { story, node, rule } = this;
    if (!rule.ghost || !node.parent || rule.along === 'nowhere') return null;
    const ghost = node.parent.addChild(node.clone());
    ghost.name = 'ghost';
    ghost.opacity = 255;
    ghost.zIndex = IN_FRONT;
    ghost.pauseTouches();
    return rule.ghost === 'parent'
      ? ghost
      : (rule.ghost === 'picture' ? story.content : story.node).addChildInPlace(ghost);
  }

  /** Every frame while it is lifted. */
  private readonly watch = (): void => {
    if (!this.node.shown) this.abandon();
  };
  private scroll({ x, y }: Touch): void {
    const { viewport, world, content } = this.story;
    if (this.rule.scrolls === 'sideways') {
      viewport.lean({ x, y: viewport.mask.toWorld().y });
      return;
    }
    const { width, height } = world.root;
    const push = (off: number, edge: number): number =>
      Math.abs(off) > edge ? (-Math.sign(off) * SCROLL) / content.scale : 0;
    viewport.drift = { x: push(x - width / 2, EDGE.x), y: push(y - height / 2, EDGE.y) };
  }

  /** The drag ends, and nothing comes of it. */
  private abandon(): void {
    this.letGo();
    if (this.lifted) this.goHome();
    this.putDown();
  }
  private letGo(): void {
    if (!this.thing.touch) return;
    this.thing.letGo();
    if (!this.lifted) this.thing.lay();
    this.story.viewport.letGo();
  }
  private putDown(): void {
    const { node, thing, story } = this;
    if (!this.lifted) return;
    this.lifted = false;
    story.unschedule(this.watch);
    thing.lay();
    if (!thing.ghost) return;
    node.opacity = 255;
    thing.ghost.destroy();
    thing.ghost = null;
  }
  private goHome(): void {
    if (this.rule.along !== 'nowhere') this.thing.goHome(this.rule.flies);
  }
}
