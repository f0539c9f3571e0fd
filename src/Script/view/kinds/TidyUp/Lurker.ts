import { call, moveTo, type Node, wait } from '#engine';

/** Out of sight, beside the window. */
const ASIDE = 340;
/** Seconds in which he comes or goes. */
const STEPS = 0.5;

/** Somebody whose shadow stands behind a window. Whoever opens it finds nobody. */
export class Lurker {
  private readonly place: { x: number; y: number };

  constructor(
    /** Its looks are its children "关" and "开". */
    private readonly window: Node,
    private readonly shadow: Node,
    /** Seconds for which the window stands open. */
    private readonly opens = 1,
  ) {
    this.place = { x: shadow.x, y: shadow.y };
  }

  /** The window opens and shuts again. Then he comes back. Gives the seconds that all this takes. */
  peep(): number {
    const { shadow, place } = this;
    shadow.stop();
    shadow.x = ASIDE;
    this.open(true);
    const shut = call(() => this.open(false));
    shadow.run(wait(this.opens), shut, moveTo(STEPS, place.x, place.y));
    return this.opens + STEPS;
  }

  /** He goes, and something happens to him out of sight. So many seconds later he is back. */
  stepAside(seconds: number, meanwhile: () => void): void {
    const { shadow, place } = this;
    this.leave();
    shadow.run(wait(STEPS), call(meanwhile), wait(seconds), moveTo(STEPS, place.x, place.y));
  }

  /** He has what he came for, and goes. */
  leave(): void {
    this.open(false);
    this.shadow.stop();
    this.shadow.run(moveTo(STEPS, ASIDE, this.place.y));
  }

  private open(open: boolean): void {
    this.window.child('关').active = !open;
    this.window.child('开').active = open;
  }
}
