import { distance, type Touch } from '#engine';
import { trace } from '#script/view/base/trace.ts';

/** The first two fingers on a control, and how they move apart. */
export class Pinch {
  fingers: readonly Touch[] = [];
  private apart = 0;

  /** A finger comes down; a third does not count. */
  add(touch: Touch): void {
    trace('Start', touch.id);
    if (this.fingers.length < 2) this.fingers = [...this.fingers, touch];
    this.apart = this.measure();
  }
  /** How much further apart they are than when this was last asked; 0 without two. */
  change(): number {
    const before = this.apart;
    this.apart = this.measure();
    return before > 0 ? this.apart - before : 0;
  }
  /** The gesture is over. */
  clear(): void {
    this.fingers = [];
    this.apart = 0;
  }

  private measure(): number {
    const [a, b] = this.fingers;
    return a && b ? distance(a, b) : 0;
  }
}
