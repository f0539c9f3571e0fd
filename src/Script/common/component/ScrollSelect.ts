import { type ClickHandler, Component, callHandlers, clamp, type Node, type TouchEvent } from '#engine';

/** What a wheel tells. */
export const EventType = { SCROLL_START: 0, SCROLL_END: 1 } as const;

/** What the handlers of `selectEvents` get, before their own data. */
export interface SelectEvent {
  target: ScrollSelect;
  type: (typeof EventType)[keyof typeof EventType];
  /** The item that the wheel turns to, or has come to rest on. */
  index: number;
}

/** A finger that has gone no further has tapped. */
const TAP = 10;
/** A flick carries the wheel on as far as so many of its last steps, if it was let go within so many seconds... */
const FLICK = { steps: 6, seconds: 0.1 };
/** ...but at most this share of a spacing: the item that was dragged to the centre stays there. */
const CARRY = 0.45;

/** An endless wheel of items along one axis. The finger turns it, and it comes to rest with one item on its centre. */
export abstract class ScrollSelect extends Component {
  static readonly EventType = EventType;

  /** Its children are the items, and its rectangle takes the finger. */
  content!: Node;
  /** Of the item on the centre. */
  centerScale = 1;
  /** Of items a spacing or more away from it. */
  minScale = 1;
  /** Units a second when it turns by itself. */
  scrollSpeed = 300;
  /** Hear a `SelectEvent` when it begins to turn by itself, and when it has come to rest. */
  selectEvents: readonly ClickHandler[] = [];

  /** The item on the centre, or the one that is on its way there. */
  currentIndex = 0;
  /** The items, as `content` held them when it was first shown. */
  childs: readonly Node[] = [];

  protected abstract readonly axis: 'x' | 'y';
  /** From one item to the next. */
  protected abstract get spacing(): number;

  private turning = false;
  /** 1 moves the items up or to the right, -1 the other way. */
  private direction = 1;
  /** The finger that holds it, and its last step. */
  private grip: { id: number; moved: boolean; step: number; at: number } | null = null;

  /** A finger holds it, and it waits. */
  get isTouching(): boolean {
    return this.grip !== null;
  }

  override onLoad(): void {
    this.childs = this.content.children;
    this.scrollTo(0, false);
    this.content
      .on('touchstart', this.press, this)
      .on('touchmove', this.drag, this)
      .on('touchend', this.release, this)
      .on('touchcancel', this.release, this);
  }
  override onDestroy(): void {
    this.offAllEvent();
  }

  /** The finger no longer turns it, for good. */
  offAllEvent(): void {
    this.content.offOwner(this);
    this.grip = null;
  }

  /** Turns an item to the centre, the way it last went, and all around if it is there; or puts it there without a word. */
  scrollTo(index: number, animate = true): void {
    if (!this.childs[index]) {
      console.error(`${this.node.name}->移动超出边界面`);
      return;
    }
    this.currentIndex = index;
    this.turning = animate;
    if (animate) this.tell(EventType.SCROLL_START);
    else this.lineUp();
  }

  override update(dt: number): void {
    const aim = this.childs[this.currentIndex];
    if (!this.turning || this.grip || !aim) return;
    const step = this.direction * dt * this.scrollSpeed;
    const from = aim[this.axis];
    if (from !== 0 && from * (from + step) <= 0) this.rest();
    else this.turn(step);
  }

  /** Puts an item there, or at the other end if that is beyond the wheel: the nearer the centre, the larger and brighter. */
  protected place(item: Node, at: number): void {
    const { spacing, centerScale, minScale } = this;
    const round = this.childs.length * spacing;
    const place = Math.abs(at) > round / 2 ? at - Math.round(at / round) * round : at;
    item[this.axis] = place;
    item.scale = (1 - Math.min(Math.abs(place), spacing) / spacing) * (centerScale - minScale) + minScale;
    item.opacity = item.scale - centerScale > -0.05 ? 255 : 180;
  }

  private turn(by: number): void {
    for (const item of this.childs) this.place(item, item[this.axis] + by);
  }
  private lineUp(): void {
    this.childs.forEach((item, i) => void this.place(item, (i - this.currentIndex) * this.spacing));
  }
  private rest(): void {
    this.turning = false;
    this.lineUp();
    this.tell(EventType.SCROLL_END);
  }
  private tell(type: SelectEvent['type']): void {
    callHandlers(this.selectEvents, { target: this, type, index: this.currentIndex } satisfies SelectEvent);
  }

  private press(e: TouchEvent): void {
    e.stopPropagation();
    this.grip ??= { id: e.touch.id, moved: false, step: 0, at: 0 };
  }
  private drag(e: TouchEvent): void {
    e.stopPropagation();
    const { grip, content, axis } = this;
    const { id, x, y, dx, dy, startX, startY } = e.touch;
    if (grip?.id !== id) return;
    grip.moved ||= Math.hypot(x - startX, y - startY) > TAP;
    grip.step = content.toLocal({ x, y })[axis] - content.toLocal({ x: x - dx, y: y - dy })[axis];
    grip.at = this.world.time;
    this.turn(grip.step);
  }
  /** Settles on the item that was tapped, or on the one that a flick carries nearest to the centre. */
  private release(e: TouchEvent): void {
    e.stopPropagation();
    const { grip, axis } = this;
    if (grip?.id !== e.touch.id) return;
    this.grip = null;
    if (!grip.moved && e.type === 'touchend') {
      this.settleNear(this.content.toLocal(e.touch)[axis]);
      return;
    }
    const flick = this.world.time - grip.at <= FLICK.seconds ? grip.step * FLICK.steps : 0;
    this.settleNear(-clamp(flick, -CARRY * this.spacing, CARRY * this.spacing));
  }
  private settleNear(at: number): void {
    const places = this.childs.map((item) => item[this.axis]);
    const gaps = places.map((place) => Math.abs(place - at));
    const index = gaps.indexOf(Math.min(...gaps));
    const place = places[index];
    if (place === undefined) return;
    if (place !== 0) this.direction = -Math.sign(place);
    this.scrollTo(index);
    if (place === 0) this.rest();
  }
}
