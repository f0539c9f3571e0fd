import { CONTENT, type Node } from './node.ts';
import { Timeline, type TimelineStep } from './timeline.ts';
import { Timer } from './timers.ts';
import type { World } from './world.ts';

/** A piece of behaviour or looks attached to a node. */
export abstract class Component {
  /** The node that carries it. */
  node!: Node;
  /** Names of the fields that a prefab or the code that added it has set: a copy takes them over. */
  readonly given = new Set<string>();
  /** On: enabled, loaded, and its node shown in the running scene. */
  running = false;

  private on = true;
  private loaded = false;
  private taking = false;
  private timers: Timer[] = [];
  /** Kept by the world: has `start` run, and does it know of the update steps? */
  _started = false;
  _listed = false;

  /** Once, when its node is first shown in the scene; all of a subtree load before any is enabled, parents first. */
  onLoad?(): void;
  /** Each time it comes on. */
  onEnable?(): void;
  /** Once, in the frame after it first came on, before its first update. */
  start?(): void;
  /** Every frame while it is on. */
  update?(dt: number): void;
  /** Every frame, after all updates and timed actions. */
  lateUpdate?(dt: number): void;
  /** Each time it goes off. */
  onDisable?(): void;
  /** Once, at the end, if it was ever loaded. */
  onDestroy?(): void;
  /** At once when it is attached and when its properties change, shown or not. */
  onChange?(): void;
  /** At once when the node's width or height changes, shown or not. */
  onResize?(): void;

  /** The running game that the node belongs to. */
  get world(): World {
    const world = this.node.world;
    if (!world) throw new Error(`"${this.node.name}" has never been in a scene`);
    return world;
  }

  /** Switched on; it only comes on while its node is shown. */
  get enabled(): boolean {
    return this.on;
  }
  set enabled(on: boolean) {
    if (on === this.on) return;
    this.on = on;
    this.changed();
    this._refresh();
  }

  /** False once it or its node has been destroyed. */
  get isValid(): boolean {
    return this.node.components.includes(this) && this.node.isValid;
  }

  /** Tells the component, and the view, that its properties have changed. */
  changed(): void {
    if (!this.node || this.taking) return;
    this.node.markDirty(CONTENT);
    this.onChange?.();
  }

  /** Sets several fields as one change. A copy of the node takes them over. */
  assign(values: object): void {
    this.taking = true;
    for (const [key, value] of Object.entries(values)) {
      (this as Record<string, unknown>)[key] = value;
      this.given.add(key);
    }
    this.taking = false;
    this.changed();
  }

  /**
   * Calls `fn` every `interval` seconds (0: every frame), 1 + `repeat` times, the first time after `delay`.
   * The same callback again replaces the earlier one. It waits while the node is hidden and ends with it.
   */
  schedule(fn: (dt: number) => void, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval): void {
    this.unschedule(fn);
    const timer = new Timer(this, fn, interval, repeat + 1, delay);
    this.timers.push(timer);
    if (this.running) this.world.timers.resume(timer);
  }

  /** Calls `fn` once after `delay` seconds, without one in the next frame. */
  scheduleOnce(fn: (dt: number) => void, delay = 0): void {
    this.schedule(fn, 0, 0, delay);
  }

  /** Takes back one scheduled callback. */
  unschedule(fn: (dt: number) => void): void {
    this.endTimers((t) => t.fn === fn);
  }

  /** Takes back all scheduled callbacks and timelines. */
  unscheduleAll(): void {
    this.endTimers(() => true);
  }

  /** Runs each step at its time from now: `timeline([[0.5, () => door.open()], [1.6, () => ghost.scream()]])`. */
  timeline(steps: readonly TimelineStep[]): Timeline {
    return new Timeline(this, steps);
  }

  /** Removes it from its node. */
  destroy(): void {
    const at = this.node.components.indexOf(this);
    if (at < 0) return;
    (this.node.components as Component[]).splice(at, 1);
    this.node.markDirty(CONTENT);
    this._end();
  }

  private endTimers(which: (t: Timer) => boolean): void {
    this.timers = this.timers.filter((t) => {
      if (which(t)) t.left = 0;
      return t.left > 0;
    });
  }

  _load(): void {
    if (this.loaded || !this.node.shown || !this.isValid) return;
    this.loaded = true;
    this.onLoad?.();
  }
  /** Comes on or goes off if what that stands for has changed. */
  _refresh(): void {
    const running = this.on && this.loaded && this.node.shown;
    if (running === this.running) return;
    this.running = running;
    const clock = this.node.world?.timers;
    if (running) {
      for (const t of this.timers) clock?.resume(t);
      this.world._join(this);
      this.onEnable?.();
    } else {
      for (const t of this.timers) clock?.pause(t);
      this.onDisable?.();
    }
  }
  _end(): void {
    if (this.running) {
      this.running = false;
      this.onDisable?.();
    }
    this.unscheduleAll();
    if (!this.loaded) return;
    this.loaded = false; // first: it may destroy itself there
    this.onDestroy?.();
  }
}
