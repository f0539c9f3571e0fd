import { call, moveTo, type Node, type Touch, type TouchEvent, type Vec2 } from '#engine';
import type { StoryScene } from '../StoryScene/StoryScene.ts';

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
const IN_FRONT = 999;

/**
 * The fingers on a picture that stands still while its scene is locked; only the wheel works then. A finger that comes down
 * on one of the `things` holds it, and near the window's sides the picture moves on under it.
 *
 *     readonly held = new HeldDrag(this, { raises: true, dropped: (thing, finger) => this.cook(thing, finger) });
 *     override view: ViewForm = { listener: this.held };
 */
export class HeldDrag {
  /** What can be taken while it is shown; where two overlap, the later one. */
  things: Node[] = [];

  private grip: { thing: Node; finger: Touch } | null = null;
  /** Where things belong, from when they are taken until they lie again. */
  private readonly homes = new Map<Node, Vec2 & { zIndex: number; stopFlight?(): void }>();
  /** The finger is near a side of the window. */
  private leans = false;

  constructor(
    private readonly story: StoryScene,
    private readonly rule: HeldRule = {},
  ) {}

  /** That finger holds the thing from now on. */
  take(thing: Node, finger: Touch): void {
    const home = this.homes.get(thing) ?? { x: thing.x, y: thing.y, zIndex: thing.zIndex };
    home.stopFlight?.();
    this.homes.set(thing, home);
    this.grip = { thing, finger };
    if (this.rule.raises) thing.zIndex = IN_FRONT;
    this.story.viewport.node.on('shift', this.follow, this);
    this.rule.taken?.(thing);
  }
  /** Whatever is held flies back, and nothing comes of it. */
  letGo(): void {
    const thing = this.loosen();
    if (thing) this.flyBack(thing);
  }

  onTouchStart(event: TouchEvent): void {
    const { story, rule } = this;
    const { touch } = event;
    if (!story.viewport.running) return;
    rule.touched?.(touch);
    if (story.busy) return;
    story.viewport.onTouchStart(event);
    this.letGo();
    rule.pressed?.(touch);
    const thing = this.things.findLast((thing) => thing.shown && story.viewport.CheckInRect(touch, thing));
    if (thing) this.take(thing, touch);
  }
  onTouchMove(event: TouchEvent): void {
    const { story, grip } = this;
    if (story.busy) return;
    if (!grip) story.viewport.onTouchMove(event);
    else if (event.touch === grip.finger) this.carry(grip.thing, grip.finger);
  }
  /** A release in a locked scene goes unheard: its finger still counts in the next gesture. */
  onTouchUp(event: TouchEvent): void {
    if (this.story.busy) return;
    const thing = this.loosen();
    this.story.viewport.onTouchUp(event);
    if (!thing) return;
    if (this.rule.dropped?.(thing, event.touch)) this.settle(thing);
    else this.flyBack(thing);
  }
  _onMouseWheel(event: TouchEvent): void {
    this.story.viewport._onMouseWheel(event);
  }

  private carry(thing: Node, finger: Touch): void {
    const { viewport } = this.story;
    const from = thing.toWorld();
    put(thing, { x: from.x + finger.dx, y: from.y + finger.dy });
    viewport.moveLength += Math.abs(finger.dx) + Math.abs(finger.dy);
    this.leans = viewport.lean({ x: finger.x, y: viewport.mask.toWorld().y });
  }
  private follow(): void {
    if (this.grip && this.leans) put(this.grip.thing, this.grip.finger);
  }
  private loosen(): Node | undefined {
    const thing = this.grip?.thing;
    this.grip = null;
    this.leans = this.story.viewport.lean(null);
    this.story.viewport.node.off('shift', this.follow, this);
    return thing;
  }
  private flyBack(thing: Node): void {
    const home = this.homes.get(thing);
    if (!home) return;
    const arrive = (): void => {
      this.settle(thing);
      this.rule.returned?.(thing);
    };
    const flight = thing.run(moveTo(WAY_BACK, home.x, home.y), call(arrive));
    home.stopFlight = () => flight.stop();
  }
  private settle(thing: Node): void {
    thing.zIndex = this.homes.get(thing)?.zIndex ?? thing.zIndex;
    this.homes.delete(thing);
  }
}

/** Puts a thing at a point of the screen. */
function put(thing: Node, point: Vec2): void {
  const { x, y } = thing.parent?.toLocal(point) ?? thing;
  thing.setPosition(x, y);
}
