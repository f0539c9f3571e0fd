import type { Node, Touch, TouchEvent, Vec2 } from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';
import type { StoryScene } from './StoryScene.ts';

/** How a thing is carried. A story has one form for all its things; a rule can differ from it. */
export interface DragForm {
  /** A copy shows in its place, in front of everything in its parent, in the picture or on the screen. Null: the thing itself. */
  ghost: 'parent' | 'picture' | 'screen' | null;
  /** What must lie on a target: the finger, or the thing's own middle. */
  aim: 'finger' | 'middle';
  /** A locked scene 'freezes' it where it is, until it is let go once more; or only refuses the 'press'; or is 'ignored'. */
  lock: 'freezes' | 'press' | 'ignored';
  /** Near the edge of the screen the scene moves on: 'carrying' the thing under the finger, or 'leaving' it in the scene. */
  scrolls?: 'carrying' | 'leaving' | false;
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
} as const satisfies Record<string, DragForm>;

/** What becomes of a thing that is dragged. Where nothing is said it goes home when it is let go. */
export interface DragRule extends Partial<DragForm> {
  /** Where it can be dropped: the first of these that is shown and aimed at takes it. */
  onto?: readonly Node[];
  /** One of them has taken it, `at` this place of its parent. */
  hit?(target: Node, at: Vec2): void;
  /** After a hit it can be dragged again. */
  again?: boolean;
  /** After a hit it lies where it was dropped. */
  stays?: boolean;
  /** Let go anywhere else: it lies there, and does not go home by itself. */
  missed?(home: Vec2): void;
  /** A finger has come down on it. */
  pressed?(touch: Touch): void;
  /** Its first move. */
  start?(): void;
  /** Each move. */
  moved?(touch: Touch): void;
  /** The drag is over, after `hit` or `missed`. */
  end?(): void;
  /** Moves only across, only up and down, or not at all: it is rubbed, pressed or turned. */
  along?: 'x' | 'y' | 'nowhere';
  /** A touch that hardly moves it is a tap on the picture, too. */
  passesTaps?: boolean;
}

/** How far from the middle of the screen its edge begins, and how fast the scene then moves: pixels a second. */
const EDGE = { x: 300, y: 450 };
const SCROLL = 4 * 58;
const IN_FRONT = 9999;

const dragOf = new WeakMap<Node, Drag>();

/** A thing that follows the finger, over everything else. */
export class Drag {
  /** Where it was first touched. */
  private home: Vec2 | null = null;
  /** The finger that has it, and how far that has come. */
  private touch: Touch | null = null;
  private travel = 0;
  /** Since its first move: its ghost, and what it was like before. */
  private lifted: { ghost: Node | null; opacity: number; zIndex: number } | null = null;

  /** The drag of a node that has one. */
  static of(node: Node): Drag | undefined {
    return dragOf.get(node);
  }

  constructor(
    private readonly story: StoryScene,
    private readonly node: Node,
    private readonly rule: DragRule & DragForm,
  ) {
    Drag.of(node)?.retire();
    dragOf.set(node, this);
    followFinger(node, this, { down: this.onPress, move: this.onMove, up: this.onRelease });
  }

  /** It has another home from now on, and lies there unless it is in the hand. */
  moveHome(home: Vec2): void {
    this.home = home;
    if (!this.lifted) this.goHome();
  }
  /** It can be dragged no more. Out of the hand it goes home. */
  retire(): void {
    dragOf.delete(this.node);
    this.node.offOwner(this);
    this.abandon();
  }

  private get frozen(): boolean {
    return this.rule.lock === 'freezes' && this.story.busy;
  }

  private onPress({ touch }: TouchEvent): void {
    const { story, node, rule } = this;
    if ((story.busy && rule.lock !== 'ignored') || !story.viewport.hold()) return;
    this.home ??= { x: node.x, y: node.y };
    this.touch = touch;
    this.travel = 0;
    rule.pressed?.(touch);
  }

  private onMove({ touch }: TouchEvent): void {
    if (touch !== this.touch || this.frozen || (touch.dx === 0 && touch.dy === 0)) return;
    this.travel += Math.abs(touch.dx) + Math.abs(touch.dy);
    const first = !this.lifted;
    if (first) this.lift();
    this.shift(touch.dx, touch.dy);
    if (first) this.rule.start?.();
    if (this.lifted) this.rule.moved?.(touch);
  }

  private onRelease({ touch }: TouchEvent): void {
    const { story, rule } = this;
    if (touch !== this.touch) return;
    this.letGo();
    if (this.frozen) {
      if (rule.along === 'nowhere') this.putDown();
      return;
    }
    if (this.lifted || rule.tapDrops) this.drop(touch);
    if (rule.passesTaps && this.travel < story.viewport.tapTravel) story.viewport.node.emit('tap', touch);
  }

  private drop(touch: Touch): void {
    const { story, node, rule } = this;
    const at = { x: node.x, y: node.y };
    const target = rule.onto?.find((target) => target.shown && this.aimsAt(target, touch));
    this.putDown();
    if (target ? !rule.stays : !rule.missed) this.goHome();
    if (target && !rule.again) story.disarm(node);
    if (target) rule.hit?.(target, at);
    else rule.missed?.(this.home ?? at);
    rule.end?.();
  }
  private aimsAt(target: Node, touch: Touch): boolean {
    if (this.rule.aim === 'middle') return target.contains(this.node.toWorld());
    return this.story.viewport.CheckInRect(touch, target);
  }

  private lift(): void {
    const { node } = this;
    const ghost = this.makeGhost();
    this.lifted = { ghost, opacity: node.opacity, zIndex: node.zIndex };
    if (ghost) node.opacity = 1;
    else if (this.rule.along !== 'nowhere') node.zIndex = IN_FRONT;
    this.story.schedule(this.carry);
  }
  private makeGhost(): Node | null {
    const { story, node, rule } = this;
    if (!rule.ghost || !node.parent || rule.along === 'nowhere') return null;
    const ghost = node.parent.addChild(node.clone());
    ghost.name = 'ghost';
    ghost.opacity = 255;
    ghost.zIndex = IN_FRONT;
    ghost.pauseTouches();
    return rule.ghost === 'parent' ? ghost : (rule.ghost === 'picture' ? story.content : story.node).adopt(ghost);
  }

  /** Every frame while it is lifted. */
  private readonly carry = (dt: number): void => {
    if (!this.node.shown) this.abandon();
    else if (this.touch && this.rule.scrolls) this.scroll(this.touch, dt);
  };
  private scroll(touch: Touch, dt: number): void {
    const { story, node } = this;
    const { width, height } = story.world.root;
    const step = (SCROLL * dt) / story.content.scale;
    const push = (off: number, edge: number): number => (Math.abs(off) > edge ? -Math.sign(off) * step : 0);
    const before = node.toWorld();
    story.viewport.pan(push(touch.x - width / 2, EDGE.x), push(touch.y - height / 2, EDGE.y));
    const after = this.rule.scrolls === 'carrying' ? node.toWorld() : before;
    this.shift(before.x - after.x, before.y - after.y);
  }
  /** Moves it, and its ghost, so far on the screen. */
  private shift(dx: number, dy: number): void {
    const { node } = this;
    const { along } = this.rule;
    if (along === 'nowhere' || !node.parent) return;
    const from = node.toWorld();
    const { x, y } = node.parent.toLocal({ x: from.x + dx, y: from.y + dy });
    node.setPosition(along === 'y' ? node.x : x, along === 'x' ? node.y : y);
    const ghost = this.lifted?.ghost;
    const at = ghost?.parent?.toLocal(node.toWorld());
    if (at) ghost?.setPosition(at.x, at.y);
  }

  /** The drag ends, and nothing comes of it. */
  private abandon(): void {
    this.letGo();
    if (this.lifted) this.goHome();
    this.putDown();
  }
  private letGo(): void {
    if (this.touch) this.story.viewport.letGo();
    this.touch = null;
  }
  private putDown(): void {
    const { lifted, node } = this;
    if (!lifted) return;
    this.lifted = null;
    this.story.unschedule(this.carry);
    node.zIndex = lifted.zIndex;
    if (lifted.ghost) node.opacity = lifted.opacity;
    lifted.ghost?.destroy();
  }
  private goHome(): void {
    if (this.home && this.rule.along !== 'nowhere') this.node.setPosition(this.home.x, this.home.y);
  }
}
