import { forAll } from './for-all.ts';

/** Whoever a timer belongs to: it waits while the owner is off. */
interface TimerOwner {
  readonly running: boolean;
}

/** One scheduled callback. */
export class Timer {
  /** When it was called last. This and `due` are game time on the clock, and counted from the pause off it. */
  last = 0;
  /** The first frame in which it may run, for one that waits for the next frame and no certain time. */
  frame = 0;
  /** Not on the clock: not started yet, or its owner is off. */
  waiting = true;

  constructor(
    readonly owner: TimerOwner | null,
    readonly fn: (dt: number) => void,
    /** Seconds between two calls; 0 means every frame. */
    readonly interval: number,
    /** How many calls are left. */
    public left: number,
    /** When to call next. */
    public due: number,
  ) {}
}

const EARLY = 1e-9;

/**
 * All callbacks that wait for their time. Those due in one frame run in the order in which they were scheduled. A callback
 * is told its exact time, not the frame's (`now`), so whatever it schedules starts from there and long chains do not drift.
 */
export class Timers {
  /** Game time in seconds, at the end of the present frame. */
  time = 0;
  /** Number of the present frame. */
  frame = 0;
  /** The exact time at which the code now running takes place: inside a timer's callback a little before `time`. */
  now = 0;
  private list: Timer[] = [];
  /** When the present frame began. */
  private begin = 0;

  /** How many callbacks are on the clock. */
  get count(): number {
    return this.list.filter((t) => t.left > 0 && !t.waiting).length;
  }

  /** Starts a timer, or lets it go on after a pause. */
  resume(timer: Timer): void {
    if (!timer.waiting) return;
    timer.waiting = false;
    if (timer.due <= 0) timer.frame = this.frame + 1;
    timer.due += this.now;
    timer.last += this.now;
    if (!this.list.includes(timer)) this.list.push(timer);
  }

  /** Takes a timer off the clock with the time that it has left. */
  pause(timer: Timer): void {
    if (timer.waiting) return;
    timer.waiting = true;
    timer.due -= this.now;
    timer.last -= this.now;
  }

  /** Calls `fn` as at a time so many seconds before the end of the present frame. */
  before(seconds: number, fn: () => void): void {
    this.now = Math.max(this.begin, this.time - seconds);
    fn();
    this.now = this.time;
  }

  step(dt: number): void {
    this.begin = this.time;
    this.time += dt;
    this.frame++;
    try {
      forAll(this.list, (t) => this.run(t)); // also those that callbacks add and that are due in this very frame
    } finally {
      this.now = this.time;
      this.list = this.list.filter((t) => t.left > 0 && !t.waiting);
    }
  }

  private run(t: Timer): void {
    while (t.left > 0 && !t.waiting && t.due <= this.time + EARLY && t.frame <= this.frame) {
      this.now = t.frame === this.frame ? this.time : Math.min(t.due, this.time);
      const since = this.now - t.last;
      t.last = this.now;
      t.left--;
      if (t.interval > 0) t.due += t.interval;
      else {
        t.due = this.time;
        t.frame = this.frame + 1;
      }
      t.fn.call(t.owner, since);
    }
  }
}
