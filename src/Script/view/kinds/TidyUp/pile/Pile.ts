import { call, moveTo, type Node, remove, type Vec2 } from '#engine';
import { append } from '#script/view/base/append.ts';
import { shakeHead } from '#script/view/base/moves.ts';
import type { Places, TidyUpLevel } from '../TidyUpLevel.ts';

/** A place that takes stacks. */
export interface Hoard {
  /** So many, and no more. */
  holds: number;
  /** With so many it is done, and gleams: as a rule when it is full. 0: there they are found, or it must be shut first. */
  done?: number;
  /** Only while this holds. A line: not yet, and the one who tidies up says so. */
  open?(): boolean | string;
  /** One has arrived: the first, the second ... */
  took(count: number): void;
  /** Here they would be found. The parts that show it, one for each stack: a touch on one takes a stack out again. */
  found?: readonly string[];
  /** That has happened. As a rule the last of these parts is hidden. */
  gave?(): void;
  /** It wants none, and says so. No other place is tried then. */
  refuses?(): void;
}

export type Hoards = Places<Hoard>;

const FLIGHT = 0.25;

/** A pile from which each drag takes one stack. What no place takes goes back onto it. */
export class Pile {
  /** So many stacks have arrived somewhere. */
  used = 0;
  private readonly taken = new Map<string, number>();
  private readonly stack: Node;
  /** Where the stack waits, unseen, on the pile. */
  private readonly home: Vec2;

  constructor(
    private readonly level: TidyUpLevel,
    /** One child for each stack, the topmost last. */
    private readonly heap: Node,
    /** What the hand takes; its first child shows while it is carried. */
    private readonly name: string,
    private readonly hoards: Hoards,
    /** A stack has arrived, before its place hears of it. */
    private readonly arrived: (place: string) => void,
  ) {
    this.stack = level.part(name);
    this.home = { x: this.stack.x, y: this.stack.y };
    level.handle(name, {
      follows: () => true,
      picked: (finger) => this.lift(finger),
      released: ({ finger }) => this.drop(finger),
    });
    for (const place of Object.keys(hoards))
      for (const part of this.hoard(place)?.found ?? []) level.touched(part, () => this.takeOut(place));
  }

  /** How many stacks have arrived nowhere yet. */
  get left(): number {
    return this.heap.children.length - this.used;
  }
  /** How many stacks these places have taken. */
  in(...places: string[]): number {
    return places.reduce((sum, place) => sum + (this.taken.get(place) ?? 0), 0);
  }
  /** What the pile lies on has moved. */
  shift(dx: number): void {
    this.home.x += dx;
    if (!this.stack.children[0]?.active) this.stack.x = this.home.x;
  }

  private hoard(place: string): Hoard | undefined {
    const hoard = this.hoards[place];
    return typeof hoard === 'string' ? undefined : hoard;
  }
  private lift(finger: Vec2): void {
    const { x, y } = this.level.showImg.toLocal(finger);
    this.stack.setPosition(x, y);
    this.showInHand(true);
  }
  private drop(finger: Vec2): boolean {
    const { level, stack, home } = this;
    const back = call(() => this.goBack());
    const place = this.placeUnder(finger);
    level.lock(this.name, FLIGHT + 0.02); // until the frame after it has landed
    if (!place) {
      const full = Object.keys(this.hoards).find((name) => level.isOn(finger, name) && level.part(name).shown);
      if (full) level.part(full).run(shakeHead()); // it takes none, or no more
      stack.run(moveTo(FLIGHT, home.x, home.y), back);
      return true;
    }
    this.taken.set(place, this.in(place) + 1);
    const land = call(() => this.oneMoneyMoveEnd(place));
    stack.run(level.flyTo(place), land, back);
    return true;
  }
  private placeUnder(finger: Vec2): string | undefined {
    return this.level.placeFor(finger, this.hoards, (hoard, place) => {
      const open = this.in(place) < hoard.holds && (hoard.open?.() ?? true);
      if (open === true || !hoard.refuses) return open;
      hoard.refuses();
      return null;
    });
  }
  private oneMoneyMoveEnd(place: string): void {
    this.used++;
    this.arrived(place);
    const [hoard, count] = [this.hoard(place), this.in(place)];
    hoard?.took(count);
    if (count === (hoard?.done ?? hoard?.holds)) this.level.gleam();
  }
  private takeOut(place: string): void {
    const { level, stack, home } = this;
    const { found = [], gave } = this.hoard(place) as Hoard;
    const left = this.in(place) - 1;
    const from = level.placeOf(place);
    const land = (): void => {
      this.used--;
      stack.active = true;
      this.showInHand(stack.children[0]?.active ?? false);
    };
    this.taken.set(place, left);
    if (gave) gave();
    else level.part(found[left] as string).active = false;
    append(level.showImg, stack.children[0] as Node)
      .setPosition(from.x, from.y)
      .run(moveTo(FLIGHT, home.x, home.y), call(land), remove());
  }
  private goBack(): void {
    this.showInHand(false);
    this.stack.setPosition(this.home.x, this.home.y).active = this.left > 0;
  }
  private showInHand(held: boolean): void {
    const left = this.left - Number(held);
    this.heap.children.forEach((stack, i) => void (stack.active = i < left));
    for (const picture of this.stack.children) picture.active = held;
  }
}
