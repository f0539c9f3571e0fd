import { type Action, call, hide, moveTo, type Node, register, type Vec2 } from '#engine';
import { openCloseUp } from '#script/view/base/closeUp.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { Speech } from '#script/view/base/Speech.ts';
import type { Lurker } from './Lurker.ts';
import { type Handling, type Release, RoomHand } from './RoomHand.ts';
import { RoomWidget } from './RoomWidget.ts';

register({ RoomWidget });

/** What comes of a thing that is dropped somewhere. */
export type Place =
  | ((thing: Node) => void)
  | {
      do(thing: Node): void;
      /** Only while this holds. */
      when?(): boolean;
      /** It flies home afterwards and can be used again. */
      again?: boolean;
      /** It can be used again after so many seconds, wherever `do` has left it. */
      cooldown?: number;
    };

/** By their names, in the order in which they are tried. */
export type Places = Readonly<Record<string, Place>>;

/** A room wider than the screen. A level says in `setUp` what can be touched there, and where it belongs. */
export abstract class RoomLevel extends LevelGameBase {
  /** Takes the touches of the room that lies in it. */
  eventNode!: Node;
  showMask!: Node;
  showImg!: Node;
  /** The bubble to copy. */
  speakItem!: Node;

  // How one room differs from the others.
  /** Seconds in which a thing flies home that was dropped nowhere. It cannot be touched meanwhile. */
  flyBack = 0.25;
  /** Of two things under the finger: the one that `setUp` names first, or last. */
  picks: 'first' | 'last' = 'last';
  /** What is carried is so many times as large, unless its own handling says otherwise. */
  grows = 2;
  /** Characters in a row of a bubble. */
  bubbleRow = 12;

  viewport!: PictureViewport;
  protected hand!: RoomHand;
  protected lines!: Speech;
  /** Where each thing lay at first. */
  private readonly homes = new Map<Node, Vec2>();

  override onLoad(): void {
    super.onLoad();
    const { eventNode, showImg: picture, showMask: mask } = this;
    this.hand = new RoomHand(this);
    const options = { fit: 'height', pinch: 0, wheel: 0, listener: this.hand } as const;
    this.viewport = eventNode.add(PictureViewport, { picture, mask, ...options });
    this.lines = new Speech(this, this.node, this.speakItem, null, this.bubbleRow);
    eventNode.on('shift', this.lines.follow, this.lines);
    eventNode.on('touchstart', () => void (this.gameStartFlag = true), this);
  }
  override start(): void {
    super.start();
    this.setUp();
  }
  protected abstract setUp(): void;

  part(name: string): Node {
    return this.showImg.child(name);
  }

  // ---- What can be touched

  /** A thing that is handled in a way of its own. */
  handle(name: string, handling: Handling): void {
    const thing = this.part(name);
    this.homes.set(thing, { x: thing.x, y: thing.y });
    this.hand.add(thing, handling);
  }
  /** A thing that stays where it is and answers taps. After any touch it is out of reach for a moment. */
  fixed(name: string, tap: () => void): void {
    const released = ({ tapped }: Release): boolean => {
      if (tapped) tap();
      return false;
    };
    this.handle(name, { released });
  }
  /** The same, but it answers any touch, however far the finger has gone. */
  touched(name: string, touch: () => void): void {
    const released = (): boolean => {
      touch();
      this.lock(name, this.flyBack);
      return true;
    };
    this.handle(name, { released });
  }
  /** The window of a `Lurker`: a tap opens it, and it is out of reach until he is back. */
  lurksAt(name: string, lurker: Lurker, peeps = (): void => {}): void {
    const released = ({ tapped }: Release): boolean => {
      if (!tapped) return true;
      this.lock(name, lurker.peep());
      peeps();
      return true;
    };
    this.handle(name, { released });
  }
  /** A thing that can be carried to other parts of the room; the first of them under the finger takes it. */
  carry(name: string, places: Places, more: Partial<Handling> = {}): void {
    const released = ({ finger }: Release): boolean => this.drop(name, places, finger);
    this.handle(name, { follows: () => true, grows: this.grows, released, ...more });
  }
  /** Gives a thing to the first of these places that is under the finger and wants it. Tells whether it stays there. */
  drop(name: string, places: Places, finger: Vec2): boolean {
    for (const [on, place] of Object.entries(places)) {
      const rule: Extract<Place, { do: unknown }> = typeof place === 'function' ? { do: place } : place;
      if (!this.isOn(finger, on) || rule.when?.() === false) continue;
      if (!rule.again) this.lock(name, rule.cooldown);
      rule.do(this.part(name));
      return !rule.again;
    }
    return false;
  }
  /** Is a finger on that part of the room? */
  isOn(finger: Vec2, name: string): boolean {
    return this.viewport.CheckInRect(finger, this.part(name));
  }
  /** It cannot be picked any more, or for so many seconds. */
  lock(name: string, seconds = Number.POSITIVE_INFINITY): void {
    this.hand.rest(this.part(name), seconds);
  }

  // ---- What becomes of it

  /** Flies to a part of the room, or so far beside it. */
  flyTo(name: string, dx = 0, dy = 0, seconds = 0.25): Action {
    const { x, y } = this.placeOf(name);
    return moveTo(seconds, x + dx, y + dy);
  }
  /** A thing flies to a part of the room and is gone. Then something may come of it. */
  putAway(thing: Node, name: string, then = (): void => {}): void {
    thing.run(this.flyTo(name), hide(), call(then));
  }
  /** Flies to where it lay at first. */
  flyHome(thing: Node, seconds = 0.25): Action {
    const { x, y } = this.homes.get(thing) ?? thing;
    return moveTo(seconds, x, y);
  }
  /** Where a part is in the room, also one that lies on another. */
  private placeOf(name: string): Vec2 {
    return this.showImg.toLocal(this.part(name).toWorld());
  }
  /** Shows a part for so many seconds. */
  flash(name: string, seconds: number): void {
    const part = this.part(name);
    part.active = true;
    this.scheduleOnce(() => void (part.active = false), seconds);
  }
  /** One look of a part gives way to another, little by little. */
  blend(name: string, from: string, to: string, seconds = 0.25): void {
    fadeOut(this.part(`${name}/${from}`), seconds);
    fadeIn(this.part(`${name}/${to}`), seconds);
  }
  /** Opens what is shut and shuts what is open. Tells whether it is open now. */
  turn(name: string): boolean {
    const part = this.part(name);
    const open = !part.children[1]?.active;
    showOnly(part, Number(open));
    return open;
  }

  // ---- What is said

  /** Somebody says something, unless the verdict has begun. `sound` is heard where it is not the line. */
  say(who: Node, line: string, seconds: number, sound?: string): void {
    if (!this.hasEnded) this.lines.say(who, line, seconds, sound);
  }
  /** Opens one of these pages, in front of all bubbles. */
  lookAt(pages: Node, name: string): void {
    pages.zIndex = 2000;
    openCloseUp(pages, name);
  }
}
