import { Component, clamp, DESIGN, distance, type Node, type TouchEvent, type Vec2 } from '#engine';

/** Near the window's edges something held moves the picture on: how near, and how fast, in pixels a second. */
const EDGE = { low: 50, high: 100 };
const SCROLL = 12 * 58;
/** So far inside the picture a thing can be seen and grasped. */
const INSIDE = 70;

/** What a kind of level may want otherwise of its viewport. */
export type ViewForm = Partial<
  Pick<PictureViewport, 'minScale' | 'maxScale' | 'pinch' | 'wheel' | 'tapTravel' | 'fit' | 'lastFingerPans'>
>;

/**
 * A large picture, or the root of a whole scene, behind a window: one finger moves it, two fingers and the wheel zoom it.
 * It listens on its own node, which must stand above the picture or be the picture itself, and which emits 'tap' with the
 * touch, and 'shift' with the way (x, y) that the picture has gone, also when it was only zoomed. Switched off it lets all
 * touches pass.
 */
export class PictureViewport extends Component {
  picture!: Node;
  /** The window: the picture's parent. */
  mask!: Node;

  minScale = 0.4;
  maxScale = 2;
  /** What a step of two fingers changes the scale by; 0: they do nothing, and a second finger does not exist. */
  pinch = 0.05;
  /** What a turn of the wheel towards the player adds to the scale; below 0 it zooms out. */
  wheel = 0.01;
  /** A touch that travels that far is no tap. */
  tapTravel = 15;
  /**
   * How the picture begins, which is also as small as it gets. 'whole': all of it shows. 'width': it fills the window's
   * width on phones. 'height': it always fills its height. 'own': as the prefab has it.
   */
  fit: 'whole' | 'width' | 'height' | 'own' = 'own';
  /** When one of two fingers is lifted, the other one goes on to pan. */
  lastFingerPans = false;

  /** Something in the picture has the finger. */
  private held = false;
  /** Which way the picture goes by itself. */
  private way: Vec2 = { x: 0, y: 0 };
  /** How many fingers the present gesture has, how far they have come, and how far apart they were last. */
  private fingers = 0;
  private travel = 0;
  private spread = 0;

  override onLoad(): void {
    this.node.on('touchstart', this.onDown, this);
    this.node.on('touchmove', this.onMove, this);
    this.node.on('touchend', this.onUp, this);
    this.node.on('touchcancel', this.onUp, this);
    this.node.on('wheel', this.onWheel, this);
  }
  override onEnable(): void {
    if (this.pinch) this.world.touches.multiTouch = true;
  }
  override start(): void {
    this.fitIn(1);
    this.world.root.on('resize', this.refit, this);
  }
  override onDisable(): void {
    if (this.pinch) this.world.touches.multiTouch = false;
    this.fingers = 0;
  }
  override onDestroy(): void {
    this.world.root.offOwner(this);
  }

  /**
   * Something in the picture takes the finger: until `letGo` the picture stays, and a second finger does not exist. False
   * when fingers are at work already.
   */
  hold(): boolean {
    if (this.held || this.fingers > 0) return false;
    this.held = true;
    this.world.touches.multiTouch = false;
    return true;
  }
  letGo(): void {
    this.held = false;
    this.world.touches.multiTouch = this.pinch > 0;
  }

  /** While a finger that holds something is near the window's edge, the picture goes on by itself. */
  lean(finger: Vec2 | null): void {
    const { x, y, width, height } = this.mask.worldBox();
    this.way = finger ? { x: towards(finger.x - x, width), y: towards(finger.y - y, height) } : { x: 0, y: 0 };
  }
  override update(dt: number): void {
    const { x, y } = this.way;
    if (x || y) this.pan(x * SCROLL * dt, y * SCROLL * dt);
  }

  /** Is a point of the screen in the node's box, made larger by `pad`? The box keeps the picture's scale whatever the node's own. */
  hits(point: Vec2, node: Node, pad = 0): boolean {
    const at = node.toWorld();
    return this.near(point.x - at.x, point.y - at.y, node.width && node.width + pad, node.height && node.height + pad);
  }
  /** Do the boxes of two nodes touch? */
  meet(a: Node, b: Node): boolean {
    const [p, q] = [a.toWorld(), b.toWorld()];
    return this.near(p.x - q.x, p.y - q.y, a.width + b.width, a.height + b.height);
  }
  private near(dx: number, dy: number, width: number, height: number): boolean {
    const half = this.picture.scale / 2;
    return width > 0 && height > 0 && Math.abs(dx) <= width * half && Math.abs(dy) <= height * half;
  }

  /** Moves the picture, as far as it goes. */
  pan(dx: number, dy: number): void {
    this.move(this.picture.x + dx, this.picture.y + dy);
  }
  /** What was let go beyond the picture's edge comes back: nobody could reach it there. */
  keep(thing: Node): void {
    const { width, height } = this.picture;
    const [x, y] = [width / 2 - INSIDE, height / 2 - INSIDE];
    thing.setPosition(clamp(thing.x, -x, x), clamp(thing.y, -y, y));
  }
  /** Adds to the scale, as far as it goes. */
  zoom(step: number): void {
    const { picture } = this;
    const before = picture.scale;
    picture.scale = clamp(before + step, this.minScale, this.maxScale);
    const grown = 1 + picture.scale - before;
    this.move(picture.x * grown, picture.y * grown);
  }
  private move(x: number, y: number): void {
    const { picture } = this;
    const before = { x: picture.x, y: picture.y };
    picture.setPosition(x, y);
    cover(picture);
    this.node.emit('shift', picture.x - before.x, picture.y - before.y);
  }

  private refit(): void {
    this.fitIn(this.picture.scale / this.minScale);
  }
  /** Finds the smallest scale, and shows the picture so many times larger. */
  private fitIn(zoom: number): void {
    const { picture, mask } = this;
    if (this.fit !== 'own') {
      const [across, up] = [mask.width / picture.width, mask.height / picture.height];
      const { width, height } = this.world.root;
      const all = this.fit === 'whole' || width / height > DESIGN.width / DESIGN.height;
      this.minScale = this.fit === 'height' ? up : all ? Math.min(across, up) : across;
      picture.scale = Math.min(this.minScale * zoom, this.maxScale);
    }
    this.pan(0, 0);
  }

  private onDown(): void {
    if (!this.running || this.held) return;
    this.fingers++;
    this.travel = 0;
    this.pan(0, 0);
  }
  private onMove(e: TouchEvent): void {
    if (!this.running || this.held || (this.fingers === 0 && !this.lastFingerPans)) return;
    if (this.fingers < 2) {
      this.travel += Math.abs(e.touch.dx) + Math.abs(e.touch.dy);
      this.pan(e.touch.dx, e.touch.dy);
      return;
    }
    const [a, b] = e.touches;
    if (this.pinch && a && b) this.onPinch(distance(a, b));
  }
  private onPinch(spread: number): void {
    if (spread === this.spread) return;
    this.travel += this.pinch;
    this.zoom(spread > this.spread ? this.pinch : -this.pinch);
    this.spread = spread;
  }
  private onUp(e: TouchEvent): void {
    const tapped = this.running && this.fingers === 1 && this.travel < this.tapTravel;
    this.fingers = 0;
    if (tapped) this.node.emit('tap', e.touch);
  }
  private onWheel(e: TouchEvent): void {
    if (this.running) this.zoom(e.scroll < 0 ? this.wheel : -this.wheel);
  }
}

/** Keeps a node over the whole of its parent; where it is smaller it stands in the middle. Both have their anchor there. */
export function cover(node: Node): void {
  if (!node.parent) return;
  node.x = held(node.x, node.width * node.scaleX, node.parent.width);
  node.y = held(node.y, node.height * node.scaleY, node.parent.height);
}
const held = (at: number, size: number, frame: number): number =>
  size < frame ? 0 : clamp(at, (frame - size) / 2, (size - frame) / 2);
/** Near the low edge the picture comes up, near the high one it goes down. */
const towards = (at: number, length: number): number => (at <= EDGE.low ? 1 : at >= length - EDGE.high ? -1 : 0);
