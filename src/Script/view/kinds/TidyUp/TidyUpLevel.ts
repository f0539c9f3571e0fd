import {
  type Action,
  call,
  clamp,
  hide,
  moveTo,
  type Node,
  type ProgressBar,
  register,
  remove,
  Skeleton,
  scaleTo,
  type TouchEvent,
  type Vec2,
  wait,
} from '#engine';
import { append } from '#script/view/base/append.ts';
import { closeUp } from '#script/view/base/closeUp.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { LEGIBLE } from '#script/view/base/verdict.ts';
import { type Chores, complaint, type Draws, reminder } from './chores.ts';
import type { Lurker } from './Lurker.ts';
import { type Handling, type Release, RoomHand } from './RoomHand.ts';
import { RoomWidget } from './RoomWidget.ts';

register({ RoomWidget });

/** What comes of a thing that is dropped somewhere. */
export type Place =
  | ((thing: Node) => void)
  | {
      do(thing: Node): void;
      /** Only while this holds. A line: not yet, and the one who tidies up says so. */
      when?(): boolean | string;
      /** It flies home afterwards and can be used again. */
      again?: boolean;
      /** It can be used again after so many seconds, wherever `do` has left it. */
      busy?: number;
    };

/** By their names, in the order in which they are tried. A line: nothing comes in there, and the one who tidies up says why. */
export type Places<P = Place> = Readonly<Record<string, P | string>>;

const SECONDS = 999;
/** A touch that ends further from where it began is no knock. */
const KNOCK = 10;
/** Seconds for a remark of the one who tidies up. */
export const MUTTERS = 2.5;
/** The one who comes home takes so long to his place. */
const ENTERS = 0.3;
/** Whoever tidies up says so at first. */
export const ASK_ME = '忘了什么，点我就知道！';
/** What he holds is seen when his middle is that far above the screen's lower edge. */
const IN_SIGHT = 230;
/** Where a room gleams in which nothing was forgotten, from the middle of its window. */
const ALL_OVER: readonly Vec2[] = [
  { x: -230, y: 190 },
  { x: 40, y: 260 },
  { x: 240, y: 80 },
  { x: 190, y: -230 },
  { x: -250, y: -260 },
];

/**
 * A room to put in order before somebody comes home. He looks at it when the player calls him or when the time is up, and
 * has something to say about the first chore that was not done. A level brings its chores, and in `setUp` what can be
 * touched and where it belongs.
 */
export abstract class TidyUpLevel<Name extends string = string> extends LevelGameBase {
  /** Takes the touches of the room that lies in it. */
  eventNode!: Node;
  showMask!: Node;
  showImg!: Node;
  /** His way home: what is left of it, and he himself as its second child. */
  timeBar!: ProgressBar;
  /** Whoever comes home. He speaks of a chore in the clip of its name, if he has one. */
  wuDaLang!: Node;
  /** The bubble to copy. */
  speakItem!: Node;

  abstract readonly chores: Chores<Name>;
  /** The part of the room that is the one who tidies up. */
  abstract readonly tidier: string;

  // How one room differs from the others.
  /** Seconds in which a thing flies home that was dropped nowhere. It cannot be touched meanwhile. */
  flyBack = 0.25;
  /** Of two things under the finger: the one that `setUp` names first, or last. */
  picks: 'first' | 'last' = 'last';
  /** What is carried is so many times as large, unless its own handling says otherwise. */
  grows = 2;
  /** Without this he speaks of the first chore that is not done. */
  draws: Draws<Name> | null = null;
  /** Characters in a row of a bubble. */
  bubbleRow = 12;
  /** So much of his way shows even when no time is left. */
  leastWay = 0;
  /** Where he comes in and where he stops, on the screen. `picture`: the room is moved there first. */
  entrance: { from: Vec2; to: Vec2; picture?: number } = { from: { x: 0, y: -1000 }, to: { x: 0, y: -470 } };

  override clock: ClockForm = {
    seconds: SECONDS,
    told: (seconds) => this.showWay(seconds),
    timeUp: () => this.NowCheck(),
  };

  /** How often each chore has been done. */
  done!: Record<Name, number>;
  viewport!: PictureViewport;
  private hand!: RoomHand;
  private lines!: Speech;
  /** Where in the room a finger was last. */
  private finger: Vec2 = { x: 0, y: 0 };
  /** Where each thing lay at first. */
  private readonly homes = new Map<Node, Vec2>();
  /** Parts at which it shows that a chore is left. */
  private readonly traces = new Map<string, Name>();

  override onLoad(): void {
    super.onLoad();
    const { eventNode, showImg: picture, showMask: mask } = this;
    this.done = Object.fromEntries(Object.keys(this.chores).map((name) => [name, 0])) as Record<Name, number>;
    const follow = ({ touch }: TouchEvent): void => void (this.finger = picture.toLocal(touch));
    for (const type of ['touchstart', 'touchmove', 'touchend'] as const) eventNode.on(type, follow, this);
    this.hand = new RoomHand(this);
    const form = { fit: 'height', pinch: 0, wheel: 0, lingers: 0.2, listener: this.hand } as const;
    this.viewport = eventNode.add(PictureViewport, { picture, mask, ...form });
    this.lines = new Speech(this, this.node, this.speakItem, null, this.bubbleRow);
    eventNode.on('shift', this.lines.shift, this.lines);
    eventNode.on('touchstart', () => void (this.gameStartFlag = true), this);
  }
  override start(): void {
    super.start();
    this.setUp();
    this.onKnock(this.tidier, () => this.sayHowMuchIsLeft());
    this.scheduleOnce(() => this.mutter(ASK_ME), 0.2);
  }

  /** What can be touched, and where it belongs. */
  protected abstract setUp(): void;

  part(name: string): Node {
    return this.showImg.child(name);
  }

  /** A thing that is handled in a way of its own. */
  handle(name: string, handling: Handling): void {
    const thing = this.part(name);
    this.homes.set(thing, { x: thing.x, y: thing.y });
    this.hand.add(thing, handling);
  }
  /** A thing that stays where it is and answers taps. After any touch it is out of reach for a moment. `pulled`: no, tap it! */
  fixed(name: string, tap: () => void, pulled?: string): void {
    const released = ({ tapped }: Release): boolean => {
      if (tapped) tap();
      else if (pulled) this.mutter(pulled);
      return false;
    };
    this.handle(name, { released });
  }
  /** The same, but it answers any touch, however far the finger has gone. */
  touched(name: string, touch: (how: Release) => void): void {
    const released = (how: Release): boolean => {
      touch(how);
      this.lock(name, this.flyBack);
      return true;
    };
    this.handle(name, { released });
  }
  /** A part that answers a tap where nothing else takes it, and by which the room can be pulled. */
  protected onKnock(name: string, knocked: (part: Node) => void): void {
    const part = this.part(name);
    const knock = ({ touch }: TouchEvent): void => {
      const still = Math.hypot(touch.x - touch.startX, touch.y - touch.startY) <= KNOCK;
      const taken = this.hand.under(touch)?.node;
      if (still && (!taken || taken === part.parent)) knocked(part);
    };
    part.on('touchend', knock, this);
  }
  /** While that chore is left, a tap on these parts, or a wrong thing, makes the one who tidies up speak of it. */
  protected traceOf(chore: Name, ...names: string[]): void {
    for (const name of names) {
      this.traces.set(name, chore);
      this.onKnock(name, () => this.isLeft(chore) && this.mutter(this.knows(chore)));
    }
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
    const free = (place: Place): boolean | string => typeof place === 'function' || (place.when?.() ?? true);
    const place = places[this.placeFor(finger, places, free) ?? ''];
    if (!place || typeof place === 'string') return false;
    const rule: Extract<Place, { do: unknown }> = typeof place === 'function' ? { do: place } : place;
    if (!rule.again) this.lock(name, rule.busy);
    rule.do(this.part(name));
    return !rule.again;
  }
  /**
   * The first of these places that is under the finger and `free`. If none is, the one who tidies up says why. Null: that has
   * been told already, and no other place is tried.
   */
  placeFor<P extends object>(
    finger: Vec2,
    places: Places<P>,
    free: (place: P, name: string) => boolean | string | null,
  ): string | undefined {
    let why = '';
    for (const [name, place] of Object.entries(places)) {
      if (!this.isOn(finger, name)) continue;
      const answer = typeof place === 'string' ? place : free(place, name);
      if (answer === null) return undefined;
      if (answer === true) return name;
      why ||= answer || '';
    }
    why ||= this.leftAt(finger);
    if (why) this.mutter(why);
    return undefined;
  }
  /** A thing that was not in the hand is let go there all the same. Tells whether it stays. */
  letGo(thing: Node, how: Release): boolean {
    return this.hand.release(thing, how);
  }
  /** What can be said of a trace that shows there. */
  private leftAt(finger: Vec2): string {
    const there = [...this.traces].find(([name]) => this.part(name).shown && this.isOn(finger, name));
    return there && this.isLeft(there[1]) ? this.knows(there[1]) : '';
  }
  /** Is a finger on that part of the room? */
  isOn(finger: Vec2, name: string): boolean {
    return this.viewport.CheckInRect(finger, this.part(name));
  }
  /** Is the finger on that part, or the thing that cleans it? People look at its head, not at their hand. */
  wipes(finger: Vec2, head: string, name: string): boolean {
    return this.isOn(finger, name) || this.viewport.CheckNodeRect(this.part(head), this.part(name));
  }
  /** It cannot be picked any more, or for so many seconds. */
  lock(name: string, seconds = Number.POSITIVE_INFINITY): void {
    this.hand.rest(this.part(name), seconds);
  }

  /** A chore has been done once more. The last time it gleams. Gives how often that was. */
  did(chore: Name): number {
    const times = ++this.done[chore];
    if (times === this.chores[chore][0]) this.gleam();
    return times;
  }
  /** Something is as it should be: it shows there in the room, or where the finger was last. */
  gleam({ x, y } = this.finger): void {
    const light = append(this.showImg, this.part('闪光')).setPosition(x, y).setScale(0);
    light.run(wait(0.25), scaleTo(0.2, 1), wait(0.4), scaleTo(0.25, 0), remove());
  }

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
  placeOf(name: string): Vec2 {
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
  /** Somebody says something, unless the verdict has begun. `sound` is heard where it is not the line. */
  say(who: Node, line: string, seconds: number, sound?: string | null): void {
    if (!this.decided) this.speak(who, line, seconds, sound);
  }
  /** The one who tidies up sees what is wrong. */
  mutter(line: string): void {
    this.say(this.part(this.tidier), line, MUTTERS);
  }
  /** What the one who tidies up knows of a chore that is left. */
  knows(chore: Name): string {
    return this.chores[chore][3] ?? '';
  }
  private sayHowMuchIsLeft(): void {
    this.takeStock();
    const line = reminder(this.undone(), this.chores, (chore) => this.knows(chore));
    this.say(this.part(this.tidier), line, MUTTERS, null);
  }
  /** Nobody else speaks any more. */
  private speak(who: Node, line: string, seconds: number, sound?: string | null): void {
    this.lines.quiet();
    this.lines.say(who, line, seconds, sound);
  }
  /** Opens one of these pages, and no bubble lies over it. */
  lookAt(pages: Node, name: string): void {
    this.lines.quiet();
    closeUp(pages, name);
  }

  /** Brings `done` up to date, where not every chore counts by itself. */
  protected takeStock(): void {}
  /** He comes in: the moment for what shows only now. */
  protected inspect(): void {}
  private undone(): Name[] {
    return (Object.keys(this.chores) as Name[]).filter((name) => this.isLeft(name));
  }
  private isLeft(chore: Name): boolean {
    return this.done[chore] !== this.chores[chore][0];
  }

  /** He is back, and looks at the room as it is now. */
  NowCheck(): void {
    if (this.decided) return;
    const { showImg, entrance } = this;
    this.takeStock();
    this.inspect();
    const chore = complaint(this.undone(), this.draws);
    this.hand.letGo();
    this.eventNode.pauseTouches();
    this.viewport.pan((entrance.picture ?? showImg.x) - showImg.x, 0);
    this.showWay(0);
    this.PlaySound_Other('开门声');
    if (chore) {
      this.complain(chore);
      return;
    }
    const { x, y } = this.showMask.toWorld();
    for (const place of ALL_OVER) this.gleam(showImg.toLocal({ x: x + place.x, y: y + place.y }));
    this.win();
  }
  /** He walks in and has his say. Then everything begins anew. */
  protected complain(chore: Name): void {
    const { wuDaLang: judge } = this;
    const { from, to } = this.entrance;
    const [, line, told] = this.chores[chore];
    const seconds = Math.max(told, LEGIBLE);
    this.restart(ENTERS + seconds);
    judge.setPosition(from.x, from.y).active = true;
    const doll = judge.need(Skeleton);
    if (doll.animations.includes(chore)) doll.play(chore, 0);
    const speak = call(() => this.speak(judge, line, seconds));
    judge.run(moveTo(ENTERS, to.x, Math.max(to.y, IN_SIGHT - this.world.root.height / 2)), speak);
  }

  private showWay(seconds: number): void {
    const { timeBar } = this;
    const left = clamp(seconds / SECONDS, this.leastWay, 1);
    timeBar.progress = left;
    const walker = timeBar.node.children[1];
    if (walker) walker.x = timeBar.length * (left - 0.5);
  }
}
