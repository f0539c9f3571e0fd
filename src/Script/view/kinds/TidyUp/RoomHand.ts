import type { Node, Touch, TouchEvent, Vec2 } from '#engine';
import { Carried } from '#script/view/base/Carried.ts';
import { cameFrom } from '#script/view/base/followFinger.ts';
import { shake } from '#script/view/base/moves.ts';
import type { PictureViewport } from '#script/view/base/PictureViewport.ts';

/** How a finger was lifted from a thing. */
export interface Release {
  finger: Vec2;
  /** It has hardly moved. */
  tapped: boolean;
  /** From where it came down, on the screen. */
  way: Vec2;
}

/** What a thing of the room does under a finger. */
export interface Handling {
  /** Does it follow the finger just now? Then it lies over everything else. Without this it never does. */
  follows?(): boolean;
  /** While it is held it is so many times as large. */
  grows?: number;
  /** A finger comes down on it. */
  pressed?(finger: Vec2): void;
  /** The finger moves. */
  moved?(finger: Vec2): void;
  /** It is let go. False: nothing has taken it, so it flies home and is out of reach meanwhile. */
  released(how: Release): boolean;
}

interface Room {
  readonly viewport: PictureViewport;
  readonly flyBack: number;
  readonly picks: 'first' | 'last';
}

class Thing extends Carried {
  constructor(
    node: Node,
    view: PictureViewport,
    readonly handling: Handling,
  ) {
    super(node, view, handling);
  }
  override take(finger: Touch): void {
    super.take(finger, this.handling.follows?.() ?? false);
    this.handling.pressed?.(finger);
  }
  override move(): void {
    super.move();
    if (this.touch) this.handling.moved?.(this.touch);
  }
}

/**
 * The player's hand in a room: it hears the fingers in the viewport's place, and picks one thing at a time from a list,
 * whatever is drawn in front. Near the sides of the window the room goes on under it; any other finger moves the room.
 */
export class RoomHand {
  private held: Thing | null = null;
  /** What the finger came down on too early. It is taken as soon as it can be, if the finger is still there. */
  private wanted: Thing | undefined;
  private readonly things = new Map<Node, Thing>();
  /** Things that cannot be picked, and the time until which they cannot. */
  private readonly resting = new Map<Node, number>();

  constructor(private readonly room: Room) {}

  private get view(): PictureViewport {
    return this.room.viewport;
  }

  /** Puts a thing at the end of the list. */
  add(thing: Node, handling: Handling): void {
    this.things.set(thing, new Thing(thing, this.view, handling));
  }
  /** It cannot be picked for so many seconds. One that is held stays in the hand. */
  rest(thing: Node, seconds: number): void {
    this.resting.set(thing, Math.max(this.resting.get(thing) ?? 0, this.view.world.time + seconds));
  }

  onTouchStart(e: TouchEvent): void {
    if (this.held) return;
    this.wanted = this.under(e.touch);
    this.takeWanted(e.touch);
    if (!this.held) this.view.onTouchStart(e);
  }
  onTouchMove(e: TouchEvent): void {
    const { view } = this;
    const { touch } = e;
    this.takeWanted(touch);
    if (!this.held) view.onTouchMove(e);
    if (this.held?.touch !== touch) return;
    this.held.move();
    if (this.held?.follows) view.lean({ x: touch.x, y: view.mask.toWorld().y });
  }
  onTouchUp(e: TouchEvent): void {
    this.wanted = undefined;
    const thing = this.open();
    if (!thing) this.view.onTouchUp(e);
    else if (this.dropped(thing, e.touch)) thing.lay();
    else this.sendHome(thing);
  }
  /** A room is not zoomed. */
  _onMouseWheel(): void {}

  /** What is held goes home, and nothing comes of it. */
  letGo(): void {
    const thing = this.open();
    if (thing) this.sendHome(thing);
  }
  private open(): Thing | null {
    const thing = this.held;
    this.held = null;
    if (!thing) return null;
    thing.letGo();
    this.view.letGo();
    return thing;
  }
  private takeWanted(finger: Touch): void {
    const thing = this.wanted;
    if (!thing || !this.isFree(thing) || this.under(cameFrom(finger)) !== thing || !this.view.hold(finger)) return;
    this.wanted = undefined;
    this.held = thing;
    thing.take(finger);
  }
  private under(finger: Vec2): Thing | undefined {
    const there = [...this.things.values()].filter(({ node }) => node.shown && this.view.CheckInRect(finger, node));
    const free = there.filter((thing) => this.isFree(thing));
    const best = free.length ? free : there;
    return this.room.picks === 'first' ? best[0] : best.pop();
  }
  private isFree({ node }: Thing): boolean {
    return (this.resting.get(node) ?? 0) <= this.view.world.time;
  }
  private dropped(thing: Thing, finger: Touch): boolean {
    if (!thing.follows && !this.isFree(thing)) return true; // it was shut meanwhile
    const { handling, tapped } = thing;
    const way = { x: finger.x - finger.startX, y: finger.y - finger.startY };
    return handling.released({ finger, tapped, way });
  }
  private sendHome(thing: Thing): void {
    const { flyBack } = this.room;
    const { node, follows, tapped } = thing;
    this.rest(node, flyBack);
    if (follows && !tapped) thing.goHome(flyBack);
    else if (follows) thing.goHome();
    if (follows === tapped) node.run(shake()); // it wants a pull, or a tap
  }
}
