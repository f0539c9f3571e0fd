/** Seconds in which a push rolls more than twice, even if a frame is late, and a wheel has no more than two notches. */
const PAUSE = 0.25;
/** The speed is half that of the latest roll after so many seconds. */
const HALF = 0.025;
/** What rolls no farther at a time is a tremble. */
const TREMBLE = 2;

/** Tells each push on a trackpad, and each notch of a wheel, from what is left of the one before. */
export class WheelPush {
  /** When it rolled last, and the time before. */
  private at = 0;
  private before = 0;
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
    const passed = Math.max(at - this.at, 0.001);
    const kept = 0.5 ** (passed / HALF);
    this.speed = this.speed * kept + (by / passed) * (1 - kept);
    this.least = at - this.before < PAUSE ? Math.min(this.least, this.speed) : 0;
    this.before = this.at;
    this.at = at;
    const isNew = isWanted && by > TREMBLE && Math.min(this.most, this.speed) > 2 * this.least;
    if (isNew || this.speed > this.most) this.most = this.least = this.speed;
    return isNew;
  }
}
