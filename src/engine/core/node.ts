import { type Action, Running, sequence } from './action.ts';
import type { Component } from './component.ts';
import { Emitter } from './emitter.ts';
import { boxAround, type Rect, type Vec2 } from './geometry.ts';
import type { TouchEvent, TouchType } from './touch.ts';
import type { World } from './world.ts';

/** What has changed since the view last looked (bits of `Node.dirty`): size or anchor. */
export const SIZE = 1;
/** Opacity, colour, shown or hidden. */
export const LOOK = 2;
/** Children added, removed or reordered. */
export const CHILDREN = 4;
/** Components added or removed, or what they look like. */
export const CONTENT = 8;

/** What draws a node. It hears of moves at once: noted like other changes, thousands of them would cost twice the time. */
export interface NodeView {
  place(x: number, y: number): void;
  turn(angle: number): void;
  stretch(scaleX: number, scaleY: number): void;
}

/** The value as the copy of a tree holds it: with the copy's own nodes and components, also in lists and plain records. */
function twin(v: unknown, twins: Map<unknown, unknown>): unknown {
  if (Array.isArray(v)) return v.map((item) => twin(item, twins));
  const known = twins.get(v);
  if (known || v === null || typeof v !== 'object' || Object.getPrototypeOf(v) !== Object.prototype) return known ?? v;
  const fields = Object.entries(v);
  return fields.some(([, f]) => twins.has(f)) ? Object.fromEntries(fields.map(([k, f]) => [k, twins.get(f) ?? f])) : v;
}

const NO_RUNS: Running[] = [];
const RADIANS = Math.PI / 180;
let lastId = 0;

/** Fields that a copy takes over as they are. */
const COPIED = [
  'x', 'y', 'angle', 'scaleX', 'scaleY', 'width', 'height', 'anchorX', 'anchorY', 'opacity', 'color', 'active', 'zIndex', 'touchThrough',
] as const; // biome-ignore format: one line reads better

/** What the events of nodes carry: touches a `TouchEvent`, all others what those who send and hear them agree on. */
interface NodeEvents extends Record<TouchType, [TouchEvent]> {
  [type: string]: unknown[];
}

/** A place in the tree. It knows nothing of any renderer, it only notes what has changed. */
export class Node extends Emitter<NodeEvents> {
  readonly uuid = `n${++lastId}`;
  readonly components: readonly Component[] = [];
  /** The node it lies in. */
  parent: Node | null = null;
  /** In order of arrival. Every change replaces the array, so a loop over it is safe. */
  children: readonly Node[] = [];
  /** The running game; kept when the node leaves the tree. */
  world: World | null = null;
  /** Active, as are all nodes above it, and part of the running scene. */
  shown = false;
  /** A touch goes on to what lies beneath as well, after this node's own listeners. */
  touchThrough = false;
  /** Set by a mask: does this point (own coordinates) lie where the children show? */
  clip: ((p: Vec2) => boolean) | null = null;

  /** For the view: what else has changed, and what draws this node. */
  dirty = 0;
  view: NodeView | undefined = undefined;

  /** Kept by the world's actions. */
  _runs: Running[] = NO_RUNS;
  _acting = false;
  /** Touch listeners of this node and all below it are paused. */
  _touchesPaused = false;

  private _x = 0;
  private _y = 0;
  private _angle = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 255;
  private _color = 0xffffff;
  private _active = true;
  private _zIndex = 0;
  private sorted: readonly Node[] | null = null;
  private destroyed = false;

  constructor(public name = '') {
    super();
  }

  /** Notes a change; the first since the last look puts the node on the view's list. */
  markDirty(bits: number): void {
    if (this.dirty === 0) this.world?.changed?.push(this);
    this.dirty |= bits;
  }

  // ---- Place and look. Position = where the anchor lies in the parent; y goes up; degrees are counter-clockwise.

  get x(): number {
    return this._x;
  }
  set x(v: number) {
    if (v === this._x) return;
    this._x = v;
    this.view?.place(v, this._y);
  }
  get y(): number {
    return this._y;
  }
  set y(v: number) {
    if (v === this._y) return;
    this._y = v;
    this.view?.place(this._x, v);
  }
  get angle(): number {
    return this._angle;
  }
  set angle(v: number) {
    if (v === this._angle) return;
    this._angle = v;
    this.view?.turn(v);
  }
  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(v: number) {
    if (v === this._scaleX) return;
    this._scaleX = v;
    this.view?.stretch(v, this._scaleY);
  }
  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(v: number) {
    if (v === this._scaleY) return;
    this._scaleY = v;
    this.view?.stretch(this._scaleX, v);
  }
  get width(): number {
    return this._width;
  }
  set width(v: number) {
    if (v === this._width) return;
    this._width = v;
    this.resized();
  }
  get height(): number {
    return this._height;
  }
  set height(v: number) {
    if (v === this._height) return;
    this._height = v;
    this.resized();
  }
  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(v: number) {
    if (v === this._anchorX) return;
    this._anchorX = v;
    this.markDirty(SIZE);
  }
  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(v: number) {
    if (v === this._anchorY) return;
    this._anchorY = v;
    this.markDirty(SIZE);
  }
  /** 0 to 255, multiplied down the tree. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(v: number) {
    if (v === this._opacity) return;
    this._opacity = v;
    this.markDirty(LOOK);
  }
  /** 0xrrggbb: tints the node's own picture, text or drawing, not its children. */
  get color(): number {
    return this._color;
  }
  set color(v: number) {
    if (v === this._color) return;
    this._color = v;
    this.markDirty(LOOK | CONTENT);
  }
  /** Its own switch; whether it is really seen tells `shown`. */
  get active(): boolean {
    return this._active;
  }
  set active(v: boolean) {
    if (v === this._active) return;
    if (!v) this.letGo();
    this._active = v;
    this.markDirty(LOOK);
    this.refreshShown();
  }
  /** Higher is drawn later, equal ones in order of arrival. */
  get zIndex(): number {
    return this._zIndex;
  }
  set zIndex(v: number) {
    if (v === this._zIndex) return;
    this._zIndex = v;
    this.parent?.childrenChanged();
  }
  /** Both scales at once; reads the horizontal one. */
  get scale(): number {
    return this._scaleX;
  }
  set scale(v: number) {
    this.setScale(v);
  }

  setPosition(x: number, y: number): this {
    if (x === this._x && y === this._y) return this;
    this._x = x;
    this._y = y;
    this.view?.place(x, y);
    return this;
  }
  setScale(x: number, y = x): this {
    this.scaleX = x;
    this.scaleY = y;
    return this;
  }
  /** Width and height as one change. After every change of either the node emits 'size'. */
  setSize(width: number, height: number): this {
    if (width === this._width && height === this._height) return this;
    this._width = width;
    this._height = height;
    this.resized();
    return this;
  }

  // ---- The tree

  /** False once destroyed. */
  get isValid(): boolean {
    return !this.destroyed;
  }

  /** The children as they are drawn, the hindmost first. */
  get drawOrder(): readonly Node[] {
    this.sorted ??= this.children.some((c) => c._zIndex !== 0)
      ? [...this.children].sort((a, b) => a._zIndex - b._zIndex)
      : this.children;
    return this.sorted;
  }

  /** Place among the parent's children; a value out of range puts the node last. */
  get siblingIndex(): number {
    return this.parent?.children.indexOf(this) ?? 0;
  }
  set siblingIndex(at: number) {
    const p = this.parent;
    if (!p) return;
    const rest = p.children.filter((c) => c !== this);
    rest.splice(at < 0 || at > rest.length ? rest.length : at, 0, this);
    p.children = rest;
    p.childrenChanged();
  }

  /** Adds a child, which keeps its own position and scale; out of another parent it also keeps its touches. */
  addChild<T extends Node>(child: T, at = this.children.length): T {
    if (child.destroyed) return child; // whoever still wants to show it comes too late
    if (!this.shown) child.letGo();
    child.leaveParent();
    child.parent = this;
    this.children = [...this.children.slice(0, at), child, ...this.children.slice(at)];
    this.childrenChanged();
    child.refreshShown();
    return child;
  }

  /** Takes in a node without moving it on the screen: place, turn and scale are carried over. */
  addChildInPlace<T extends Node>(child: T): T {
    // Where the anchor and the ends of the child's axes, one unit long, come to lie here.
    const turn = child._angle * RADIANS;
    const [c, s] = [Math.cos(turn), Math.sin(turn)];
    const at = (x: number, y: number): Vec2 => {
      const p = { x: child._x + x, y: child._y + y };
      return this.toLocal(child.parent?.toWorld(p) ?? p);
    };
    const [o, right, up] = [at(0, 0), at(c, s), at(-s, c)];
    const [rx, ry, ux, uy] = [right.x - o.x, right.y - o.y, up.x - o.x, up.y - o.y];
    const length = Math.hypot(rx, ry);
    if (!(length > 0 && length < Infinity)) return this.addChild(child); // a scale of 0 leaves no place to keep
    this.addChild(child)
      .setPosition(o.x, o.y)
      .setScale(child._scaleX * length, (child._scaleY * (rx * uy - ry * ux)) / length);
    child.angle = Math.atan2(ry, rx) / RADIANS;
    return child;
  }

  /** Takes the node out of the tree and keeps it for later use. */
  detach(): void {
    if (!this.parent) return;
    this.letGo();
    this.leaveParent();
    this.refreshShown();
  }

  /** Ends the node and all below it. */
  destroy(): void {
    if (this.destroyed) return;
    this.detach();
    this.end();
  }

  destroyChildren(): void {
    for (const child of this.children) child.destroy();
  }

  /** Is it that node or anywhere below it? */
  isIn(node: Node): boolean {
    return this === node || (this.parent?.isIn(node) ?? false);
  }

  /** The first direct child of that name, or along a path of names: "bar/icon". */
  find(path: string): Node | null {
    let at: Node | null = this;
    for (const name of path.split('/')) at = at?.children.find((c) => c.name === name) ?? null;
    return at;
  }

  /** As `find`, for a node that must be there. */
  child(path: string): Node {
    const found = this.find(path);
    if (!found) throw new Error(`"${this.name}" has no child "${path}"`);
    return found;
  }

  /** This node and all below it as they are now, parents first. */
  subtree(found: Node[] = []): Node[] {
    found.push(this);
    for (const child of this.children) child.subtree(found);
    return found;
  }

  /**
   * A copy of the node and all below it, with the values that the components were given as they now stand. It is in no
   * tree and has none of the listeners, scheduled callbacks or running actions.
   */
  clone(): Node {
    const twins = new Map<unknown, unknown>();
    const copy = this.copyTree(twins);
    // Those above come last: they may change what lies in them, as a progress bar does.
    for (const node of this.subtree().reverse()) {
      for (const c of node.components) {
        const values = [...c.given].map((key) => [key, twin((c as unknown as Record<string, unknown>)[key], twins)]);
        (twins.get(c) as Component).assign(Object.fromEntries(values));
      }
      (twins.get(node) as Node).setSize(node.width, node.height); // a picture may have brought its own size
    }
    return copy;
  }

  private copyTree(twins: Map<unknown, unknown>): Node {
    const copy = new Node(this.name);
    for (const key of COPIED) Object.assign(copy, { [key]: this[key] });
    twins.set(this, copy);
    for (const c of this.components) {
      const twin = copy.add(c.constructor as new () => Component);
      twin.enabled = c.enabled;
      twins.set(c, twin);
    }
    for (const child of this.children) copy.addChild(child.copyTree(twins));
    return copy;
  }

  // ---- Components

  /** Attaches a component with these values. */
  add<T extends Component>(type: new () => T, values?: Partial<T>): T {
    const c = new type();
    c.node = this;
    (this.components as Component[]).push(c);
    c.assign(values ?? {});
    if (this.shown) {
      c._load();
      c._refresh();
    }
    return c;
  }

  /** The first component of that class or of one derived from it. */
  get<T extends Component>(type: abstract new (...args: never[]) => T): T | null {
    for (const c of this.components) if (c instanceof type) return c;
    return null;
  }

  /** As `get`, for a component that must be there. */
  need<T extends Component>(type: abstract new (...args: never[]) => T): T {
    const found = this.get(type);
    if (!found) throw new Error(`"${this.name}" has no ${type.name}`);
    return found;
  }

  /** All components of that class in this node and below it. */
  all<T extends Component>(type: abstract new (...args: never[]) => T): T[] {
    return this.subtree().flatMap((n) => n.components.filter((c): c is T => c instanceof type));
  }

  // ---- Touches and actions

  /** No touches for this node and all below it until `resumeTouches`; a finger that is on them lets go. */
  pauseTouches(): void {
    this.letGo();
    this._touchesPaused = true;
  }
  resumeTouches(): void {
    this._touchesPaused = false;
  }

  /** Starts timed actions, one after another; they wait while the node is hidden. */
  run(...actions: readonly Action[]): Running {
    return new Running(this, actions.length === 1 ? (actions[0] as Action) : sequence(...actions)).start();
  }

  /** Stops all actions of this node. Values stay as they are, calls still to come never run. */
  stop(): void {
    for (const r of this._runs) r.stop();
  }

  // ---- Coordinates. World coordinates start in the lower left corner of the screen.

  /** From own coordinates (0, 0 is the anchor) to the parent's, in place. */
  toParent(p: Vec2): Vec2 {
    const x = p.x * this._scaleX;
    const y = p.y * this._scaleY;
    const c = Math.cos(this._angle * RADIANS);
    const s = Math.sin(this._angle * RADIANS);
    p.x = x * c - y * s + this._x;
    p.y = x * s + y * c + this._y;
    return p;
  }
  /** From the parent's coordinates to own ones, in place. */
  fromParent(p: Vec2): Vec2 {
    const x = p.x - this._x;
    const y = p.y - this._y;
    const c = Math.cos(this._angle * RADIANS);
    const s = Math.sin(this._angle * RADIANS);
    p.x = (x * c + y * s) / this._scaleX;
    p.y = (y * c - x * s) / this._scaleY;
    return p;
  }
  /** Where a point of this node, by default its anchor, lies in the world. */
  toWorld(own: Vec2 = { x: 0, y: 0 }): Vec2 {
    const p = { x: own.x, y: own.y };
    for (let n: Node | null = this; n; n = n.parent) n.toParent(p);
    return p;
  }
  /** Where a world point lies in this node. */
  toLocal(world: Vec2): Vec2 {
    return this.fromParent(this.parent ? this.parent.toLocal(world) : { x: world.x, y: world.y });
  }
  /** Puts the node at a world point, wherever its parent lies. */
  setWorldPosition(world: Vec2): this {
    const { x, y } = this.parent?.toLocal(world) ?? world;
    return this.setPosition(x, y);
  }
  /** The upright box around the node in the world. */
  worldBox(): Rect {
    return boxAround(this.corners().map((p) => this.toWorld(p)));
  }
  /** The upright box around the node in its parent's coordinates. */
  parentBox(): Rect {
    return boxAround(this.corners().map((p) => this.toParent(p)));
  }
  /** Is this point (own coordinates) on the node's rectangle? One without width or height holds nothing. */
  containsLocal(p: Vec2): boolean {
    const x = p.x + this._anchorX * this._width;
    const y = p.y + this._anchorY * this._height;
    return x >= 0 && y >= 0 && x < this._width && y < this._height;
  }
  /** The same for a world point. */
  contains(world: Vec2): boolean {
    return this.containsLocal(this.toLocal(world));
  }
  /** The nearest node above whose mask hides this one at a world point. */
  cutOffAt(world: Vec2): Node | null {
    let n = this.parent;
    while (n && (!n.clip || n.clip(n.toLocal(world)))) n = n.parent;
    return n;
  }

  private corners(): Vec2[] {
    const [left, low] = [-this._anchorX * this._width, -this._anchorY * this._height];
    const [right, high] = [left + this._width, low + this._height];
    return [
      { x: left, y: low },
      { x: right, y: low },
      { x: right, y: high },
      { x: left, y: high },
    ];
  }

  // ---- Life

  /** A finger on this node or below it loses its hold before the node goes. */
  private letGo(): void {
    if (this.shown) this.world?.touches.leave(this);
  }

  private leaveParent(): void {
    const p = this.parent;
    if (!p) return;
    p.children = p.children.filter((c) => c !== this);
    p.childrenChanged();
    this.parent = null;
  }

  private resized(): void {
    this.markDirty(SIZE);
    for (const c of this.components) c.onResize?.();
    this.emit('size');
  }

  private childrenChanged(): void {
    this.sorted = null;
    this.markDirty(CHILDREN);
  }

  /** Brings `shown` up to date for the subtree, then tells the components: every load comes before any enable. */
  refreshShown(): void {
    const changed: Component[] = [];
    this.spreadShown(changed);
    for (const c of changed) c._load();
    for (const c of changed) c._refresh();
  }
  private spreadShown(changed: Component[]): void {
    const p = this.parent;
    if (p?.world) this.world = p.world;
    const shown = this._active && (p ? p.shown : this.world?.root === this);
    if (shown === this.shown) return;
    this.shown = shown;
    if (shown && this._runs.length) this.world?.actions.join(this);
    changed.push(...this.components);
    for (const child of this.children) child.spreadShown(changed);
  }

  /** The subtree is out of the tree, and so off, by now. */
  private end(): void {
    this.destroyed = true;
    this.markDirty(LOOK); // so that the view lets go of it
    for (const child of this.children) child.end();
    for (const c of this.components) c._end();
    this.stop();
    this.offAll();
  }
}
