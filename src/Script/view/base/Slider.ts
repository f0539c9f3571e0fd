import { animate, Component, call, clamp, type Running, type Touch, type TouchEvent } from '#engine';
import { followFinger } from './followFinger.ts';
import { startle } from './moves.ts';

/** A touch that travels less has only tapped it. */
const TAP_TRAVEL = 10;

/**
 * A thing that a finger moves along one axis, between two bounds: `bolt.add(Slider, { range: [0, 50], released })`. It
 * stays where it is let go, unless `released` sends it on with `slideTo`. The picture behind it does not move with it.
 * `destroy()` ends it.
 */
export class Slider extends Component {
  axis: 'x' | 'y' = 'x';
  /** The least and the greatest `value`. */
  range: readonly [number, number] = [0, 100];
  /** How far it goes for each unit that the finger goes on the screen; without one it stays under the finger at any zoom. */
  gain: number | null = null;
  /** Seconds for which it must be held before it gives way. */
  stuckFor = 0;
  /** Asked when the finger comes down, and at each of its moves. */
  when = (): boolean => true;
  /** A finger has taken it. */
  pressed?: () => void;
  /** `value` has changed, by the finger or by `slideTo`: for what moves along with it. */
  moved?: (value: number) => void;
  /** The finger is gone, wherever that was. */
  released?: (value: number) => void;

  private home: number | null = null;
  private offset = 0;
  private grip: { touch: Touch; since: number } | null = null;
  private sliding: Running | null = null;

  /** How far it is from where it stood at first, in its parent's units. */
  get value(): number {
    return this.offset;
  }
  set value(value: number) {
    if (value === this.offset) return;
    this.home ??= this.node[this.axis];
    this.node[this.axis] = this.home + value;
    this.offset = value;
    this.moved?.(value);
  }

  /** Goes there by itself, unless a finger takes it on the way. 0 is home. */
  slideTo(value: number, seconds: number, arrived: () => void = () => {}): void {
    this.sliding?.stop();
    this.sliding = this.node.run(animate<Slider>(seconds, this, { value }), call(arrived));
  }

  override onEnable(): void {
    followFinger(this.node, this, { down: this.down, move: this.move, up: this.up });
  }
  override onDisable(): void {
    this.node.offOwner(this);
    this.grip = null;
  }

  private down(e: TouchEvent): void {
    if (this.grip || !this.when()) return;
    e.stopPropagation();
    this.grip = { touch: e.touch, since: this.world.time };
    this.sliding?.stop();
    this.pressed?.();
  }
  private move(e: TouchEvent): void {
    if (e.touch !== this.grip?.touch) return;
    e.stopPropagation();
    if (this.world.time - this.grip.since < this.stuckFor || !this.when()) return;
    this.value = clamp(this.value + this.stepOf(e.touch), ...this.range);
  }
  private up(e: TouchEvent): void {
    if (e.touch !== this.grip?.touch) return;
    e.stopPropagation();
    this.grip = null;
    const { x, y, startX, startY } = e.touch;
    if (Math.hypot(x - startX, y - startY) < TAP_TRAVEL) this.node.run(startle()); // it wants to be pulled
    this.released?.(this.value);
  }

  private stepOf({ x, y, dx, dy }: Touch): number {
    const { axis, gain } = this;
    if (gain !== null) return gain * (axis === 'x' ? dx : dy);
    const space = this.node.parent ?? this.node;
    return space.toLocal({ x, y })[axis] - space.toLocal({ x: x - dx, y: y - dy })[axis];
  }
}
