import { call, moveTo, type Node, type Vec2 } from '#engine';
import type { RoomLevel } from '../RoomLevel.ts';

/** A place that takes stacks. */
export interface Hoard {
  /** So many, and no more. */
  holds: number;
  /** Only while this holds. */
  open?(): boolean;
  /** One has arrived: the first, the second ... */
  took(count: number): void;
  /** It wants none, and says so. No other place is tried then. */
  refuses?(): void;
}

/** By their names, in the order in which they are tried. */
export type Hoards = Readonly<Record<string, Hoard>>;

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
    private readonly level: RoomLevel,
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
      pressed: (finger) => this.lift(finger),
      released: ({ finger }) => this.drop(finger),
    });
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

  private lift(finger: Vec2): void {
    this.stack.setWorldPosition(finger);
    this.showInHand(true);
  }
  private drop(finger: Vec2): boolean {
    const { level, stack, home } = this;
    const back = call(() => this.goBack());
    const place = this.placeUnder(finger);
    level.lock(this.name, FLIGHT + 0.02); // until the frame after it has landed
    if (!place) {
      stack.run(moveTo(FLIGHT, home.x, home.y), back);
      return true;
    }
    this.taken.set(place, this.in(place) + 1);
    const land = call(() => this.oneMoneyMoveEnd(place));
    stack.run(level.flyTo(place), land, back);
    return true;
  }
  private placeUnder(finger: Vec2): string | undefined {
    for (const [place, hoard] of Object.entries(this.hoards)) {
      if (!this.level.isOn(finger, place)) continue;
      if (this.in(place) < hoard.holds && hoard.open?.() !== false) return place;
      if (!hoard.refuses) continue;
      hoard.refuses();
      break;
    }
    return undefined;
  }
  private oneMoneyMoveEnd(place: string): void {
    this.used++;
    this.arrived(place);
    this.hoards[place]?.took(this.in(place));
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
