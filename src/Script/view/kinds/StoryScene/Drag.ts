import type { Node, Touch, TouchEvent, Vec2 } from '#engine';
import type { StoryScene } from './StoryScene.ts';

/** What becomes of a thing that is dragged. Where nothing is said it goes back home when it is let go. */
export interface DragRule {
  /** Where it can be dropped: the first of these that is shown and lies under the finger takes it, or under its own middle. */
  onto?: readonly Node[];
  /** One of them has taken it. It lies where it was dropped and cannot be dragged any more, unless it is of use `again`. */
  hit?(target: Node): void;
  again?: boolean;
  /** Let go anywhere else: it lies there. */
  missed?(home: Vec2): void;
  /** Taken up. */
  start?(): void;
  /** At each move. */
  moved?(touch: Touch): void;
  /** Moves only across, only up and down, or not at all: it is rubbed, pressed or turned. */
  along?: 'x' | 'y' | 'nowhere';
  /** Near the edge of the screen the scene moves on under it. */
  scrolls?: boolean;
}

/** How close to the edge that is, from the middle of the screen, and how fast the scene then moves: pixels a second. */
const EDGE = { x: 300, y: 450 };
const SCROLL = 4 * 58;

/** A thing that follows the finger, over everything else. */
export class Drag {
  private home: Vec2 | null = null;
  /** The finger that has it, and where in the thing it does. */
  private touch: Touch | null = null;
  private grip: Vec2 = { x: 0, y: 0 };
  private lifted = false;
  private depth = 0;

  constructor(
    private readonly story: StoryScene,
    private readonly node: Node,
    private readonly rule: DragRule,
  ) {
    node.on('touchstart', (e) => this.onStart(e), story);
    node.on('touchmove', () => this.onMove(), story);
    node.on('touchend', () => this.onEnd(), story);
    node.on('touchcancel', () => this.onEnd(), story);
  }

  private onStart({ touch }: TouchEvent): void {
    const { story, node } = this;
    if (story.busy || !story.viewport.hold()) return;
    this.home = { x: node.x, y: node.y };
    this.touch = touch;
    const at = this.at(touch);
    this.grip = { x: at.x - node.x, y: at.y - node.y };
  }

  private onMove(): void {
    if (!this.touch || this.story.busy) return;
    if (!this.lifted) this.lift();
    this.follow();
    this.rule.moved?.(this.touch);
  }
  private lift(): void {
    this.lifted = true;
    this.depth = this.node.zIndex;
    this.node.zIndex = 999;
    this.rule.start?.();
    if (this.rule.scrolls) this.story.schedule(this.scroll);
  }
  private follow(): void {
    const { along } = this.rule;
    if (!this.touch || along === 'nowhere') return;
    const { x, y } = this.at(this.touch);
    if (along !== 'y') this.node.x = x - this.grip.x;
    if (along !== 'x') this.node.y = y - this.grip.y;
  }
  private readonly scroll = (dt: number): void => {
    const { touch, story } = this;
    if (!touch) return;
    const { width, height } = story.world.root;
    const step = (SCROLL * dt) / story.content.scale;
    const push = (off: number, edge: number): number => (Math.abs(off) > edge ? -Math.sign(off) * step : 0);
    story.viewport.pan(push(touch.x - width / 2, EDGE.x), push(touch.y - height / 2, EDGE.y));
    this.follow();
  };

  private onEnd(): void {
    const { touch, home, node, rule, story } = this;
    if (!touch || !home) return;
    this.touch = null;
    story.unschedule(this.scroll);
    story.viewport.letGo();
    if (!this.lifted) return;
    this.lifted = false;
    node.zIndex = this.depth;
    const target = story.busy
      ? undefined
      : (this.under(touch) ?? (rule.along ? undefined : this.under(node.toWorld())));
    if (target && !rule.again) story.disarm(node);
    else if (target || story.busy || !rule.missed) node.setPosition(home.x, home.y);
    if (target) rule.hit?.(target);
    else if (!story.busy) rule.missed?.(home);
  }

  private under(point: Vec2): Node | undefined {
    return this.rule.onto?.find((node) => node.shown && this.story.viewport.hits(point, node));
  }
  /** Where the finger is, as the thing sees it. */
  private at(touch: Touch): Vec2 {
    return this.node.parent?.toLocal(touch) ?? touch;
  }
}
