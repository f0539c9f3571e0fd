import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { startHeadless } from '../tools/workbench/headless.ts';
import { torment } from '../tools/workbench/monkey.ts';
import { type Run, walked } from '../tools/workbench/run.ts';

let run: Run;
beforeAll(async () => {
  run = await startHeadless();
}, 60_000);
afterEach(() => void vi.restoreAllMocks());

/** What the console has heard: a clip or sound that is not there, say. */
async function complaints(play: () => Promise<unknown>): Promise<unknown[]> {
  const spies = (['warn', 'error'] as const).map((kind) => vi.spyOn(console, kind));
  await play();
  return spies.flatMap(({ mock }) => mock.calls);
}

test.each(walked)('level %i is won by its walkthrough', async (id) => {
  expect(await complaints(() => run.win(id))).toEqual([]);
});

/** One of each large family. */
test.each([65, 224, 228, 295])(
  'nothing that a player does to level %i breaks it',
  async (id) => {
    expect(await complaints(() => torment(run, id, 1, 30))).toEqual([]);
  },
  30_000,
);
