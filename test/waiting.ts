/** What comes after a while. */
import { expect } from 'vitest';
import { game } from '#engine';
import { FRAME, run } from './place.ts';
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

/** The next that is told comes in so many seconds, and not earlier. */
export function comesIn({ told }: Pick<Played<never>, 'told'>, seconds: number, what: string): void {
  const before = [...told];
  run(seconds - 0.15);
  expect(told).toEqual(before);
  run(0.3);
  expect(told).toEqual([...before, what]);
}
