import { Actions } from './action.ts';
import type { Component } from './component.ts';
import { forAll } from './for-all.ts';
import { Node } from './node.ts';
import { Timer, Timers } from './timers.ts';
import { Touches } from './touch.ts';

/** Game frames a second. Several levels move things by a fixed amount per frame. */
export const FRAMES_A_SECOND = 58;
/** The design size that all screens are laid out for. */
export const DESIGN = { width: 750, height: 1334 } as const;

/** The tree that is played, its clock, and everything that happens in a frame. */
export class World {
  /** As large as the visible screen; world coordinates start in its lower left corner. */
  readonly root = new Node('root');
  readonly timers = new Timers();
  readonly actions = new Actions();
  readonly touches = new Touches(this);
  /** Nodes that have changed, for a view; null while nobody looks. */
  changed: Node[] | null = null;
  /** Something drawn has moved since a view last looked. */
  moved = false;
  /** Speed of everything: 0 stands still. */
  timeScale = 1;

  private starting: Component[] = [];
  private updating: Component[] = [];

  constructor(width: number = DESIGN.width, height: number = DESIGN.height) {
    this.root.world = this;
    this.root.anchorX = this.root.anchorY = 0;
    this.root.setSize(width, height).refreshShown();
  }

  /** Seconds of game time. */
  get time(): number {
    return this.timers.now;
  }

  /** The visible screen has changed: aligned nodes hear "resize" on the root. */
  resize(width: number, height: number): void {
    if (width === this.root.width && height === this.root.height) return;
    this.root.setSize(width, height);
    this.root.emit('resize');
  }

  /** Calls `fn` after so many seconds of game time, whatever becomes of any node. The result takes it back. */
  after(seconds: number, fn: () => void): () => void {
    const timer = new Timer(null, fn, 0, 1, seconds);
    this.timers.resume(timer);
    return () => void (timer.left = 0);
  }

  /** One frame. Tests call it in a loop. What throws in it keeps nothing else from going on. */
  step(seconds: number): void {
    const dt = seconds * this.timeScale;
    const parts = [
      () => this.touches.flush(),
      () => this.runStarts(),
      () => this.timers.step(dt),
      () => this.runUpdates((c) => c.update?.(dt)),
      () => this.actions.step(dt, this.timers.time),
      () => this.runUpdates((c) => c.lateUpdate?.(dt)),
    ];
    forAll(parts, (part) => part());
  }

  /** A component comes on. */
  _join(c: Component): void {
    if (!c._started) this.starting.push(c);
    if (c._listed || !(c.update || c.lateUpdate)) return;
    c._listed = true;
    this.updating.push(c);
  }

  /** Those that come on meanwhile wait for the next frame. */
  private runStarts(): void {
    const { starting } = this;
    this.starting = [];
    forAll(starting, (c) => {
      if (!c.running || c._started) return;
      c._started = true;
      c.start?.();
    });
  }

  private runUpdates(update: (c: Component) => void): void {
    this.updating = this.updating.filter((c) => (c._listed = c.running));
    forAll(this.updating, (c) => {
      if (c.running && c._started) update(c);
    });
  }
}
