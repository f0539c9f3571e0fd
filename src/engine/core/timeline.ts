import type { Component } from './component.ts';

/** Seconds from the start of the timeline, and what happens then. */
export type TimelineStep = readonly [at: number, step: () => void];

/** A scripted scene: steps at exact times, in the order written where the time is the same. */
export class Timeline {
  private readonly calls: (() => void)[] = [];

  constructor(
    private readonly owner: Component,
    steps: readonly TimelineStep[],
  ) {
    if (!owner.isValid) return; // whoever was waiting for something comes too late
    const inOrder = [...steps].sort(([a], [b]) => a - b);
    for (const [at, step] of inOrder) {
      if (at <= 0) continue;
      const call = (): void => step(); // one of its own: the same step may stand at several times
      this.calls.push(call);
      owner.scheduleOnce(call, at);
    }
    // What happens at once happens now, when the later steps are already waiting: it may cancel them.
    for (const [at, step] of inOrder) if (at <= 0) step();
  }

  /** Cancels the steps still to come. */
  stop(): void {
    for (const call of this.calls) this.owner.unschedule(call);
  }
}
