import { call, moveTo, type Node, sequence, wait } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';

/** Out of sight, beside the window. */
const ASIDE = 340;

/** Somebody whose shadow stands behind a window. Whoever opens it finds nobody. */
export class Lurker {
  private readonly place: { x: number; y: number };
  private hides = false;

  constructor(
    /** Shut in its first state, open in its second. */
    private readonly window: Node,
    private readonly shadow: Node,
  ) {
    this.place = { x: shadow.x, y: shadow.y };
  }

  /** The window opens and shuts again. Then he comes back. */
  peep(): void {
    if (this.hides) return;
    const { window, shadow, place } = this;
    this.hides = true;
    shadow.x = ASIDE;
    showOnly(window, 1);
    const shut = call(() => {
      showOnly(window, 0);
      shadow.run(
        moveTo(0.5, place.x, place.y),
        call(() => void (this.hides = false)),
      );
    });
    window.run(sequence(wait(1), shut));
  }

  /** He has what he came for, and goes. */
  leave(): void {
    this.hides = true;
    this.window.stop();
    this.shadow.stop();
    showOnly(this.window, 0);
    this.shadow.run(moveTo(0.5, ASIDE, this.place.y));
  }
}
