import { forAll } from './for-all.ts';
import type { Vec2 } from './geometry.ts';
import type { Node } from './node.ts';
import type { World } from './world.ts';

export type TouchType = 'touchstart' | 'touchmove' | 'touchlift' | 'touchend' | 'touchcancel' | 'wheel';
const FINGER: readonly TouchType[] = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];
const WHEEL: readonly TouchType[] = ['wheel'];

/** A finger on the screen, in world coordinates. It lives on: whoever keeps it reads where the finger is now. */
export class Touch implements Vec2 {
  /** How far it has moved since the last event. */
  dx = 0;
  dy = 0;
  readonly startX: number;
  readonly startY: number;

  constructor(
    readonly id: number,
    public x: number,
    public y: number,
  ) {
    this.startX = x;
    this.startY = y;
  }
}

/** What a listener hears of a finger or the wheel. */
export class TouchEvent {
  /** The node whose listener is being called. */
  currentTarget: Node;
  /** Who hears it: the target and its ancestors, as they stand when it happens. */
  private readonly path: Node[] = [];
  private stopped = false;

  constructor(
    readonly type: TouchType,
    /** The node that holds the touch. */
    readonly target: Node,
    readonly touch: Touch,
    /** All fingers now down, in the order in which they came. */
    readonly touches: readonly Touch[],
    /** Of the wheel: positive away from the player. */
    readonly scroll = 0,
    /** The same sideways: positive to the left. */
    readonly across = 0,
    /** When it rolled, in seconds. */
    readonly time = 0,
    /** It is two fingers on a trackpad, which spread where `scroll` is positive. */
    readonly isPinch = false,
  ) {
    this.currentTarget = target;
    for (let n: Node | null = target; n; n = n.parent) if (n.listens(type)) this.path.push(n);
  }

  /** Whichever way the wheel rolls more. */
  get way(): number {
    return Math.abs(this.across) > Math.abs(this.scroll) ? this.across : this.scroll;
  }

  /** The nodes above the present one do not hear this event. */
  stopPropagation(): void {
    this.stopped = true;
  }

  /** Rises along its path until a listener stops it; passes over `heard`. */
  send(heard: Set<Node>): void {
    for (const node of this.path) {
      if (heard.has(node)) continue;
      heard.add(node);
      this.currentTarget = node;
      node.emit(this.type, this);
      if (this.stopped) return;
    }
  }
}

interface Hold {
  readonly touch: Touch;
  /** The front-most listening node first; more where a node lets touches through. */
  targets: Node[];
  /** Those that let it through when it came down: they do not keep it from others. */
  passing: readonly Node[];
  moved: boolean;
  /** While the nodes hear that the finger is down: what they hear next. */
  next: (() => void)[] | null;
}

/** Gives every touch to the front-most listening node under the finger, which keeps it until release. */
export class Touches {
  /** While off, a second finger does not exist, unless the first one only rests on the screen: that is gone then. */
  multiTouch = true;
  /** Where a finger was lifted last, and when. */
  lifted = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY };
  private readonly holds = new Map<number, Hold>();

  constructor(private readonly world: World) {}

  /** A finger comes down; world coordinates. Tells which node takes it. */
  down(x: number, y: number, id = 0): Node | null {
    const others = this.multiTouch ? [] : [...this.holds.values()];
    const isHeld = ({ targets, passing }: Hold): boolean => targets.some((node) => !passing.includes(node));
    if (this.holds.has(id) || others.some(isHeld)) return null;
    for (const { touch } of others) this.cancel(touch.id);
    const next: (() => void)[] = [];
    const targets = this.pick({ x, y }, FINGER);
    const passing = targets.filter((node) => node.touchThrough);
    const hold: Hold = { touch: new Touch(id, x, y), targets, passing, moved: false, next };
    this.holds.set(id, hold);
    try {
      this.send(() => 'touchstart', hold);
    } finally {
      hold.next = null;
      forAll(next, (tell) => tell());
    }
    return hold.targets[0] ?? null;
  }

  /** The finger is elsewhere now; the nodes hear of it once, at the next frame. */
  move(x: number, y: number, id = 0): void {
    const hold = this.holds.get(id);
    if (!hold) return;
    const t = hold.touch;
    t.dx += x - t.x;
    t.dy += y - t.y;
    t.x = x;
    t.y = y;
    hold.moved = true;
  }

  /** Sends the moves gathered since the last frame, when every finger is already in its new place. */
  flush(): void {
    for (const hold of [...this.holds.values()]) this.sendMove(hold);
  }

  /** The finger is lifted, and can be taken for the last time: the end for a node that is still under it, else a cancel. */
  up(x: number, y: number, id = 0): void {
    const hold = this.holds.get(id);
    if (!hold) return;
    if (x !== hold.touch.x || y !== hold.touch.y) this.move(x, y, id);
    const isOn = (node: Node): boolean => node.contains(hold.touch) && !node.cutOffAt(hold.touch);
    try {
      this.sendMove(hold);
      this.send(() => 'touchlift', hold);
    } finally {
      this.holds.delete(id); // whatever a listener throws, the finger is gone
      this.lifted = { x, y, time: this.world.time };
      this.send((node) => (isOn(node) ? 'touchend' : 'touchcancel'), hold);
    }
  }

  /** The system takes the finger away. */
  cancel(id = 0): void {
    const hold = this.holds.get(id);
    if (!hold) return;
    this.holds.delete(id);
    this.send(() => 'touchcancel', hold);
  }

  /**
   * The mouse wheel turns over a place, or two fingers push on a trackpad: beside the screen it is as over its middle. `time` is
   * as exact as the system knows it.
   */
  wheel(x: number, y: number, scroll: number, across = 0, time = this.world.time, isPinch = false): void {
    const heard = new Set<Node>();
    const { root } = this.world;
    const place = root.containsLocal({ x, y }) ? { x, y } : { x: root.width / 2, y: root.height / 2 };
    for (const node of this.pick(place, WHEEL))
      new TouchEvent('wheel', node, new Touch(-1, place.x, place.y), [], scroll, across, time, isPinch).send(heard);
  }

  /** The node goes away, or no longer takes touches: those held by it and by all below it are cancelled. */
  leave(node: Node): void {
    this.release((target) => target.isIn(node));
  }

  /** Cancels every touch but those held by this node and what is in it: something has come between the rest and the fingers. */
  releaseAll(but?: Node): void {
    this.release((target) => !but || !target.isIn(but));
  }

  /** All fingers now down. */
  get touches(): Touch[] {
    return [...this.holds.values()].map((h) => h.touch);
  }

  /** The fingers that the node, or anything below it, holds. */
  heldIn(node: Node): Touch[] {
    return [...this.holds.values()].filter((h) => h.targets.some((t) => t.isIn(node))).map((h) => h.touch);
  }

  /** The touch goes over to a node that lies above those that held it, as when a list begins to scroll; these are cancelled. */
  take(touch: Touch, node: Node): void {
    const hold = this.holds.get(touch.id);
    if (hold?.touch !== touch) return;
    const gone = hold.targets.filter((t) => t !== node);
    hold.targets = [node];
    hold.passing = []; // whoever takes a finger holds it
    this.letGo(hold, gone);
  }

  private release(which: (target: Node) => boolean): void {
    for (const hold of [...this.holds.values()]) {
      const gone = hold.targets.filter(which);
      if (!gone.length) continue;
      hold.targets = hold.targets.filter((t) => !gone.includes(t));
      this.letGo(hold, gone);
    }
  }

  /** Cancels the touch for some that held it, and for those above them; not for those above the ones that hold it still. */
  private letGo(hold: Hold, gone: readonly Node[]): void {
    const holding = new Set<Node>();
    for (const target of hold.targets) for (let n: Node | null = target; n; n = n.parent) holding.add(n);
    const cancels = gone.map((node) => new TouchEvent('touchcancel', node, hold.touch, this.touches));
    const tell = (): void => forAll(cancels, (cancel) => cancel.send(holding));
    if (hold.next) hold.next.push(tell);
    else tell();
  }

  private sendMove(hold: Hold): void {
    if (!hold.moved) return;
    hold.moved = false;
    this.send(() => 'touchmove', hold);
    hold.touch.dx = 0;
    hold.touch.dy = 0;
  }

  /** Tells the targets in order; a listener that stands above several of them hears it once. */
  private send(type: (target: Node) => TouchType, { touch, targets }: Hold): void {
    const { touches } = this;
    const heard = new Set<Node>();
    for (const node of targets) if (node.isValid) new TouchEvent(type(node), node, touch, touches).send(heard);
  }

  /** The front-most node under the point that listens to one of the types, and those beneath it that it lets touches through to. */
  pick(point: Vec2, types: readonly TouchType[]): Node[] {
    const found: Node[] = [];
    this.search(this.world.root, point.x, point.y, types, found);
    return found;
  }
  private search(node: Node, px: number, py: number, types: readonly TouchType[], found: Node[]): boolean {
    if (!node.active || node._touchesPaused) return false;
    const p = node.fromParent({ x: px, y: py });
    const kids = node.clip && !node.clip(p) ? [] : node.drawOrder;
    for (let i = kids.length - 1; i >= 0; i--) if (this.search(kids[i] as Node, p.x, p.y, types, found)) return true;
    if (!node.containsLocal(p) || !types.some((t) => node.listens(t))) return false;
    found.push(node);
    return !node.touchThrough;
  }
}
