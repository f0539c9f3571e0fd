import { call, moveTo, type Node, type Touch, type TouchEvent, type Vec2 } from '#engine';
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
  /** It is taken. */
  picked?(finger: Vec2): void;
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
interface Held {
  thing: Node;
  handling: Handling;
  touch: Touch;
  follows: boolean;
  home: Vec2;
  scale: Vec2;
  travel: number;
}

/** A touch that travels that far is no tap. */
const TAP_TRAVEL = 15;
/** Above all that lies in the room. */
const OVER = 999;

/**
 * The player's hand in a room: it picks one thing at a time from a list, whatever is drawn in front, and carries it. A touch
 * that picks nothing moves the room.
 */
export class Hand {
  private readonly things = new Map<Node, Handling>();
  /** Things that cannot be picked, and the time until which they cannot. */
  private readonly resting = new Map<Node, number>();
  private held: Held | null = null;

  constructor(private readonly room: Room) {}

  private get view(): PictureViewport {
    return this.room.viewport;
  }

  /** Puts a thing at the end of the list. */
  add(thing: Node, handling: Handling): void {
    this.things.set(thing, handling);
  }
  /** It cannot be picked for so many seconds. One that is held stays in the hand. */
  rest(thing: Node, seconds: number): void {
    this.resting.set(thing, Math.max(this.resting.get(thing) ?? 0, this.view.world.time + seconds));
  }

  onTouchStart(e: TouchEvent): void {
    if (this.held) return;
    const { touch } = e;
    const hits = [...this.things].filter(([thing]) => this.canPick(thing, touch));
    const picked = hits.at(this.room.picks === 'first' ? 0 : -1);
    if (picked) this.pickUp(...picked, touch);
    else this.view.onTouchStart(e);
  }
  onTouchMove(e: TouchEvent): void {
    const { held, view } = this;
    const { touch } = e;
    if (!held) view.onTouchMove(e);
    if (held?.touch !== touch) return;
    held.travel += Math.abs(touch.dx) + Math.abs(touch.dy);
    if (held.follows) {
      const { thing } = held;
      thing.setPosition(thing.x + touch.dx / view.picture.scale, thing.y + touch.dy / view.picture.scale);
      view.lean(touch);
    }
    held.handling.moved?.(touch);
  }
  onTouchUp(e: TouchEvent): void {
    const { held } = this;
    const { touch } = e;
    if (!held) this.view.onTouchUp(e);
    if (held?.touch !== touch) return;
    this.open(held);
    const way = { x: touch.x - touch.startX, y: touch.y - touch.startY };
    if (held.handling.released({ finger: touch, tapped: held.travel < TAP_TRAVEL, way })) this.lower(held);
    else this.sendHome(held);
  }
  /** A room is not zoomed. */
  _onMouseWheel(): void {}

  /** What is held goes home, and nothing comes of it. */
  letGo(): void {
    const { held } = this;
    if (!held) return;
    this.open(held);
    this.sendHome(held);
  }

  private canPick(thing: Node, finger: Vec2): boolean {
    const rests = (this.resting.get(thing) ?? 0) > this.view.world.time;
    return !rests && thing.shown && this.view.CheckInRect(finger, thing);
  }
  private pickUp(thing: Node, handling: Handling, touch: Touch): void {
    const { x, y, scaleX, scaleY } = thing;
    const { grows = 1 } = handling;
    const follows = handling.follows?.() ?? false;
    this.held = { thing, handling, touch, follows, home: { x, y }, scale: { x: scaleX, y: scaleY }, travel: 0 };
    thing.setScale(scaleX * grows, scaleY * grows);
    if (follows) thing.zIndex += OVER;
    this.view.node.on('shift', this.keepUp, this);
    handling.picked?.(touch);
  }
  /** The room moves on, and the thing stays under the finger. */
  private keepUp(dx: number): void {
    if (!dx || !this.held?.follows) return;
    const { x, y } = this.view.picture.toLocal(this.held.touch);
    this.held.thing.setPosition(x, y);
  }
  private open({ thing, scale }: Held): void {
    this.held = null;
    thing.setScale(scale.x, scale.y);
    this.view.lean(null);
    this.view.node.off('shift', this.keepUp, this);
  }
  private lower({ thing, follows }: Held): void {
    if (follows) thing.zIndex -= OVER;
  }
  private sendHome(held: Held): void {
    const { thing, home, follows } = held;
    const { flyBack } = this.room;
    this.rest(thing, flyBack);
    if (!follows) return;
    const landed = call(() => this.lower(held));
    thing.run(moveTo(flyBack, home.x, home.y), landed);
  }
}
