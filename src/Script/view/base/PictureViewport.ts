import {
  Component,
  clamp,
  DESIGN,
  distance,
  FRAMES_A_SECOND,
  type Node,
  type Touch,
  type TouchEvent,
  type Vec2,
} from '#engine';
import { followFinger } from './followFinger.ts';

/** Near the window's edges something held moves the picture on: how near, and how fast, in pixels a second. */
const EDGE = { low: 50, high: 100 };
const SCROLL = 12 * FRAMES_A_SECOND;
/** So far inside the picture a thing can be seen and grasped. */
const INSIDE = 70;

/** What the fingers are doing: nothing, holding something in the picture, or moving the picture itself. */
export const ClickType = { idle: 0, holding: 1, panning: 2 } as const;

/** Who hears the fingers and the wheel. */
interface Gestures {
  onTouchStart(e: TouchEvent): void;
  onTouchMove(e: TouchEvent): void;
  /** Also of a finger that is taken away. */
  onTouchUp(e: TouchEvent): void;
  _onMouseWheel(e: TouchEvent): void;
}

/** What a kind of level may want otherwise of its viewport. */
export type ViewportOptions = Partial<
  Pick<
    PictureViewport,
    | 'minImageScale'
    | 'maxImageScale'
    | 'pinch'
    | 'wheel'
    | 'tapTravel'
    | 'fit'
    | 'lastFingerPans'
    | 'rests'
    | 'listener'
  >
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
  /** A level that wants a say in the gestures hears them in the viewport's place, and hands them on. */
  listener: Gestures = this;

  /** A picture that shows as the prefab has it goes no further than it fills its window, either. */
  minImageScale = 0.4;
  maxImageScale = 2;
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
  /** Asked at each touch: does it hear nothing just now? A finger that is lifted meanwhile still counts in the next gesture. */
  rests: () => boolean = () => false;
  /** How fast the picture goes by itself, in pixels a second. */
  drift: Vec2 = { x: 0, y: 0 };
  /** Tells what holds the finger, once, that it has it no more. */
  loosen?: () => void;

  /** The fingers of the present gesture, how far they have come, and how far apart two of them were last. */
  currnetTouchs: Touch[] = [];
  moveLength = 0;
  lastTouchLength = 0;

  private mode: number = ClickType.idle;

  override onLoad(): void {
    const { node, listener } = this;
    followFinger(node, listener, { down: listener.onTouchStart, move: listener.onTouchMove, up: listener.onTouchUp });
    node.on('wheel', listener._onMouseWheel, listener);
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
    this.currnetTouchs = [];
    if (this.mode === ClickType.panning) this.mode = ClickType.idle;
  }
  override onDestroy(): void {
    this.world.root.offOwner(this);
  }

  /** One of `ClickType`. While something is held a second finger does not exist. */
  get clickType(): number {
    return this.mode;
  }
  set clickType(mode: number) {
    const changed = (this.mode === ClickType.holding) !== (mode === ClickType.holding);
    this.mode = mode;
    if (!changed) return;
    this.world.touches.multiTouch = mode !== ClickType.holding && this.running && this.pinch > 0;
    const { loosen } = this;
    this.loosen = undefined;
    loosen?.();
  }

  /** Is a finger on the picture that has slipped no farther than a tap may? */
  get isTap(): boolean {
    return this.mode === ClickType.panning && this.currnetTouchs.length === 1 && this.moveLength < this.tapTravel;
  }

  /**
   * Something in the picture takes the finger, and the picture stays until `letGo` or until the finger is lifted. False when
   * other fingers are at work already; `finger` itself may have moved the picture until now.
   */
  hold(finger?: Touch): boolean {
    const { touches } = this.world.touches;
    const others = this.currnetTouchs.filter((touch) => touch !== finger && touches.includes(touch));
    if (this.mode === ClickType.holding || others.length) return false;
    this.currnetTouchs = [];
    this.clickType = ClickType.holding;
    return true;
  }
  letGo(): void {
    if (this.mode === ClickType.holding) this.clickType = ClickType.idle;
  }

  /** While a finger that holds something is near the window's edge, the picture goes on by itself. Tells whether it is. */
  lean(finger: Vec2 | null): boolean {
    const { x, y, width, height } = this.mask.worldBox();
    const [across, up] = finger ? [towards(finger.x - x, width), towards(finger.y - y, height)] : [0, 0];
    this.drift = { x: SCROLL * across, y: SCROLL * up };
    return across !== 0 || up !== 0;
  }
  override update(dt: number): void {
    const { x, y } = this.drift;
    if (x || y) this.pan(x * dt, y * dt);
  }

  /** Is a point of the screen in the node's box, made larger by `pad`? The box keeps the picture's scale whatever the node's own. */
  CheckInRect(point: Vec2, node: Node, pad = 0): boolean {
    const at = node.toWorld();
    return this.near(point.x - at.x, point.y - at.y, node.width && node.width + pad, node.height && node.height + pad);
  }
  /** Do the boxes of two nodes touch? */
  CheckNodeRect(a: Node, b: Node): boolean {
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
    const least = this.fit === 'own' ? Math.min(this.covering, before) : 0;
    picture.scale = clamp(before + step, Math.max(this.minImageScale, least), this.maxImageScale);
    const grown = 1 + picture.scale - before;
    this.move(picture.x * grown, picture.y * grown);
  }
  /** The smallest scale at which the picture fills its window. */
  private get covering(): number {
    const { picture, mask } = this;
    return Math.max(mask.width / picture.width, mask.height / picture.height);
  }
  private move(x: number, y: number): void {
    const { picture } = this;
    const before = { x: picture.x, y: picture.y };
    picture.setPosition(x, y);
    cover(picture);
    this.node.emit('shift', picture.x - before.x, picture.y - before.y);
  }

  /** The window has another size. */
  refit(): void {
    this.fitIn(this.picture.scale / this.minImageScale);
  }
  /** Finds the smallest scale, and shows the picture so many times larger. */
  private fitIn(zoom: number): void {
    const { picture, mask } = this;
    const before = picture.scale;
    if (this.fit !== 'own') {
      const [across, up] = [mask.width / picture.width, mask.height / picture.height];
      const { width, height } = this.world.root;
      const all = this.fit === 'whole' || width / height > DESIGN.width / DESIGN.height;
      this.minImageScale = this.fit === 'height' ? up : all ? Math.min(across, up) : across;
      picture.scale = Math.min(this.minImageScale * zoom, this.maxImageScale);
    }
    const grown = picture.scale / before;
    this.move(picture.x * grown, picture.y * grown); // the same part of it stays in the middle
  }

  onTouchStart(e: TouchEvent): void {
    if (!this.running || this.rests() || this.mode === ClickType.holding) return;
    this.clickType = ClickType.panning;
    this.currnetTouchs.push(e.touch);
    this.moveLength = 0;
    this.pan(0, 0);
  }
  onTouchMove({ touch, touches: [a, b] }: TouchEvent): void {
    if (!this.running || this.rests() || this.mode !== ClickType.panning) return;
    if (this.currnetTouchs.length < 2) {
      this.moveLength += Math.abs(touch.dx) + Math.abs(touch.dy);
      this.pan(touch.dx, touch.dy);
    } else if (this.pinch && a && b) this.onPinch(distance(a, b));
  }
  private onPinch(spread: number): void {
    if (spread === this.lastTouchLength) return;
    this.moveLength += this.pinch;
    this.zoom(spread > this.lastTouchLength ? this.pinch : -this.pinch);
    this.lastTouchLength = spread;
  }
  onTouchUp({ touch, touches }: TouchEvent): void {
    if (this.rests()) return;
    if (this.mode === ClickType.holding && touches.some((other) => other !== touch)) return; // left over from a pinch
    const { isTap } = this;
    const stays = this.lastFingerPans && this.currnetTouchs.length > 1;
    this.clickType = stays ? ClickType.panning : ClickType.idle;
    this.currnetTouchs = [];
    if (isTap) this.node.emit('tap', touch);
  }
  _onMouseWheel({ scroll, isPinch }: TouchEvent): void {
    const closer = isPinch ? -Math.abs(this.wheel) : this.wheel; // fingers that spread zoom in everywhere
    if (this.running && this.wheel) this.zoom(scroll < 0 ? closer : -closer);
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
