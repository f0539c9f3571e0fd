import { Component, clamp, type Node, type Touch, type TouchEvent, type Vec2, within } from '#engine';
import type { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { ChildMoveEvent } from './ChildMoveEvent.ts';

/** The glass stops that many steps before the window's edge. */
const AHEAD = 3;
const TAP_TRAVEL = 15;
/** A glass that comes back stays so far from the window's edge. */
const RIM = 60;

/** The kinds of glass. A `Lens` is `wide` unless its prefab gives it another. */
export const lensKinds = {
  wide: { size: 126, reveals: 'touched', scrolls: true },
  narrow: { size: 90, reveals: 'centred', scrolls: true },
  plain: { size: 90, reveals: 'untouched', scrolls: false },
} as const;
export type LensKind = keyof typeof lensKinds;

/**
 * A magnifying glass over a picture. The node's children are where it can be held. Under it shows a second picture, in line
 * with the first. The node emits 'tap' with the touch, and 'look' whenever the glass has been brought up to date. A thing in
 * the second picture emits 'seen' when the glass begins to show it, and 'unseen' when it no longer does.
 */
export class Lens extends Component {
  /** In the picture: the mask that goes with the glass. Its only child is the second picture. */
  hole!: Node;
  /** How wide the hole is on the screen, however large the picture. */
  size = 126;
  /** Which things are switched on: those 'touched' by the hole, or those on which it is 'centred'; or all stay 'untouched'. */
  reveals: 'touched' | 'centred' | 'untouched' = 'touched';
  /** Held near the window's edge, it moves a zoomed picture on. */
  scrolls = true;
  /** Seconds for which it shows nothing at first, unless it is touched. */
  looksAfter = 0;
  /** The level's say, by a thing's name: whether it shows, given whether it is under the glass. */
  rules: Record<string, (under: boolean) => boolean> = {};
  /** The level's own test of a tap, before any other. True: it has taken the tap. */
  takes?: (touch: Touch) => boolean;
  viewport!: PictureViewport;

  /** How far the present touch has dragged the glass. */
  private fdjMoveLength = 0;
  /** Where the finger rests while the picture moves on by itself. */
  private currMousePoint: Vec2 | null = null;

  override onLoad(): void {
    for (const handle of this.node.children) {
      const relay = handle.add(ChildMoveEvent);
      relay.StartSet(this.onfdjTouchStart.bind(this), this.onfdjTouchMove.bind(this), this.onfdjTouchUp.bind(this));
    }
    this.world.root.on('resize', () => this.scheduleOnce(this.comeBack), this); // put away, it comes back when it is taken out
  }
  override onEnable(): void {
    this.viewport.node.on('shift', this.follow, this);
  }
  override start(): void {
    if (!this.looksAfter) {
      this.look();
      return;
    }
    this.hole.setSize(0, 0);
    this.scheduleOnce(this.look, this.looksAfter);
  }
  override onDisable(): void {
    this.viewport.node.offOwner(this);
    if (this.currMousePoint) this.lean(null);
  }
  override onDestroy(): void {
    this.world.root.offOwner(this);
  }

  /** The second picture, with whatever only the glass shows. */
  get hidden(): Node {
    return this.hole.children[0] as Node;
  }

  /** Has the present touch, or the last one, moved the glass? */
  get dragged(): boolean {
    return this.fdjMoveLength >= TAP_TRAVEL;
  }

  /** It shows another second picture from now on, that in this hole. Without one the glass is put away. */
  turnTo(hole: Node | null): void {
    this.node.active = hole !== null;
    if (!hole) return;
    this.hole = hole;
    this.look();
  }

  /** Outside the window nobody could move it any more: it comes back to the edge. */
  comeBack(): void {
    const { node, viewport } = this;
    const window = viewport.mask.worldBox();
    const { x, y, width, height } = window;
    const at = node.toWorld();
    if (!within(at, window))
      node.setWorldPosition({ x: clamp(at.x, x + RIM, x + width - RIM), y: clamp(at.y, y + RIM, y + height - RIM) });
    this.look();
  }

  /** Puts the hole under the glass, and leaves the second picture where it is. */
  look(): void {
    const { hole, hidden } = this;
    const { picture } = this.viewport;
    const { x, y } = picture.toLocal(this.node.toWorld());
    hole.setPosition(x, y).setSize(this.size / picture.scale, this.size / picture.scale);
    hidden.setPosition(-x, -y);
    if (this.reveals !== 'untouched') for (const thing of hidden.children) this.reveal(thing);
    this.node.emit('look');
  }
  private reveal(thing: Node): void {
    const { viewport, hole } = this;
    const under =
      this.reveals === 'centred' ? viewport.CheckInRect(hole.toWorld(), thing, 1) : viewport.CheckNodeRect(thing, hole);
    const shows = this.rules[thing.name]?.(under) ?? under;
    if (shows === thing.active) return;
    thing.active = shows;
    thing.emit(shows ? 'seen' : 'unseen');
  }

  private onfdjTouchStart(): void {
    this.fdjMoveLength = 0;
    this.look();
  }
  private onfdjTouchMove({ touch }: TouchEvent): void {
    const { node, viewport } = this;
    const { dx, dy } = touch;
    const { x, y } = node.toWorld();
    if (!within({ x: x + AHEAD * dx, y: y + AHEAD * dy }, viewport.mask.worldBox())) return;
    node.setPosition(node.x + dx, node.y + dy);
    this.fdjMoveLength += Math.abs(dx) + Math.abs(dy);
    if (this.scrolls) this.lean(viewport.picture.scale > viewport.minImageScale ? touch : null);
    this.look();
  }
  private onfdjTouchUp({ touch }: TouchEvent): void {
    this.lean(null);
    if (!this.dragged && !this.takes?.(touch)) this.node.emit('tap', touch);
  }

  private lean(finger: Vec2 | null): void {
    this.currMousePoint = this.viewport.lean(finger) && finger ? { x: finger.x, y: finger.y } : null;
  }
  /** The picture has moved. If the glass moves it, the glass lies under the finger. */
  private follow(): void {
    const { node, currMousePoint: finger, viewport } = this;
    if (finger && within(finger, viewport.mask.worldBox())) node.setWorldPosition(finger);
    if (this.hole.width) this.look();
  }
}
