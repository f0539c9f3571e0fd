import { clamp } from '../core/geometry.ts';

/** Seconds without a roll that end a push: hardly any frame is so late, and no notch comes so soon after the last. */
const PAUSE = 0.12;
/** The speed is half that of the latest roll after so many seconds. */
const HALF = 0.025;
/** What rolls no farther at a time is a tremble. */
const TREMBLE = 2;

/** Tells each push on a trackpad, and each notch of a wheel, from what is left of the one before. */
export class WheelPush {
  /** When it rolled last. */
  private at = 0;
  /** Units a second: at last, at most in this push, and at least since then. */
  private speed = 0;
  private most = Number.POSITIVE_INFINITY;
  private least = 0;

  /**
   * The wheel has rolled so far. Is that a new push, after a pause or twice as fast again after it had slowed down by half?
   * One that is not wanted yet may still count later.
   */
  begins(by: number, at: number, isWanted: boolean): boolean {
    if (by === 0) return false; // some systems end a push so
    const passed = clamp(at - this.at, 0.001, PAUSE);
    const kept = 0.5 ** (passed / HALF);
    this.at = at;
    this.speed = this.speed * kept + (by / passed) * (1 - kept);
    this.least = passed < PAUSE ? Math.min(this.least, this.speed) : 0;
    const isNew = isWanted && by > TREMBLE && Math.min(this.most, this.speed) > 2 * this.least;
    if (isNew || this.speed > this.most) this.most = this.least = this.speed;
    return isNew;
  }
}
