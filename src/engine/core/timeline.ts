import type { Component } from './component.ts';

/** Seconds from the start of the timeline, and what happens then. */
export type TimelineStep = readonly [at: number, step: () => void];

/** A scripted scene: steps at exact times, in the order written where the time is the same. */
export class Timeline {
  private readonly calls: (() => void)[];

  constructor(
    private readonly owner: Component,
    steps: readonly TimelineStep[],
  ) {
    const inOrder = steps
      .map((step, i) => ({ at: step[0], i, step: step[1] }))
      .sort((a, b) => a.at - b.at || a.i - b.i);
    this.calls = inOrder.map(
      ({ step }) =>
        () =>
          step(),
    );
    this.calls.forEach((call, i) => {
      const at = inOrder[i]?.at ?? 0;
      if (at > 0) owner.scheduleOnce(call, at);
    });
    // What happens at once happens now, when the later steps are already waiting: it may cancel them.
    for (const { at, step } of inOrder) if (at <= 0) step();
  }

  /** Cancels the steps still to come. */
  stop(): void {
    for (const call of this.calls) this.owner.unschedule(call);
  }
}
