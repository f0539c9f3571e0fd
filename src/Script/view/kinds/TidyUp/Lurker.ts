import { call, moveTo, type Node, wait } from '#engine';

/** Out of sight, beside the window. */
const ASIDE = 340;
/** Seconds for which the window stands open, and in which he comes or goes. */
const [OPEN, STEPS] = [1, 0.5];

/** Somebody whose shadow stands behind a window. Whoever opens it finds nobody. */
export class Lurker {
  private readonly place: { x: number; y: number };

  constructor(
    /** Its looks are its children "关" and "开". */
    private readonly window: Node,
    private readonly shadow: Node,
  ) {
    this.place = { x: shadow.x, y: shadow.y };
  }

  /** The window opens and shuts again. Then he comes back. Gives the seconds that all this takes. */
  peep(): number {
    const { shadow, place } = this;
    shadow.x = ASIDE;
    this.open(true);
    const shut = call(() => this.open(false));
    shadow.run(wait(OPEN), shut, moveTo(STEPS, place.x, place.y));
    return OPEN + STEPS;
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
