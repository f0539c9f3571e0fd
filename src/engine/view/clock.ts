import { FRAMES_A_SECOND as RATE } from '../core/world.ts';

/** A game frame is due from this share of its length on: on a 60 Hz display each refresh is one frame. */
const DUE = 0.6;
/** How much of the deviation from the rate is carried on. Less than all, so that a near-by refresh rate is kept to. */
const CARRIED = 0.8;
/** After a hitch: no more frames than these, for no more time than this. */
const MOST_FRAMES = 5;
const LONGEST = 0.5;

/** Turns the refreshes of any display into about 58 game frames a second, each with the real time that it stands for. */
export class FrameClock {
  private last: number | null = null;
  private waiting = 0;
  private owed = 0;

  constructor(private readonly frame: (seconds: number) => void) {}

  /** The display refreshes; `now` in milliseconds. Tells how many game frames have run. */
  tick(now: number): number {
    const passed = this.last === null ? 1 / RATE : Math.max(0, now - this.last) / 1000;
    this.last = now;
    this.waiting = Math.min(LONGEST, this.waiting + passed);
    this.owed += passed * RATE;
    if (this.owed < DUE) return 0;
    const frames = Math.min(MOST_FRAMES, Math.floor(this.owed + 1 - DUE));
    this.owed = Math.min(1, this.owed - frames) * CARRIED;
    const seconds = this.waiting / frames;
    this.waiting = 0;
    for (let i = 0; i < frames; i++) this.frame(seconds);
    return frames;
  }

  /** The page is hidden: the time until the next tick does not count. */
  pause(): void {
    this.last = null;
  }
}
