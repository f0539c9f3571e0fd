/** What comes after a while. */
import { expect } from 'vitest';
import { game } from '#engine';
import { FRAME, run } from './engine.ts';
import type { Played } from './playing.ts';

/** Lets time pass until that is so, and tells how many seconds it took, to a tenth. */
export function until(holds: () => boolean): number {
  const from = game.world.time;
  while (!holds()) {
    if (game.world.time > from + 60) throw new Error(`it never happens: ${holds}`);
    game.step(FRAME);
  }
  return Math.round((game.world.time - from) * 10) / 10;
}

/** The next popup or restart comes in so many seconds, and not earlier. */
export function expectAfter({ events }: Pick<Played<never>, 'events'>, seconds: number, what: string): void {
  const before = [...events];
  run(seconds - 0.15);
  expect(events).toEqual(before);
  run(0.3);
  expect(events).toEqual([...before, what]);
}
