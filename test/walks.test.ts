import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { startHeadless } from '../tools/workbench/headless.ts';
import { type Run, walked } from '../tools/workbench/run.ts';

let run: Run;
beforeAll(async () => {
  run = await startHeadless();
}, 60_000);
afterEach(() => void vi.restoreAllMocks());

test.each(walked)('level %i is won by its walkthrough', async (id) => {
  const complaints = (['warn', 'error'] as const).map((kind) => vi.spyOn(console, kind));
  expect(await run.win(id)).toBeGreaterThan(0);
  expect(complaints.flatMap(({ mock }) => mock.calls)).toEqual([]); // a clip or sound that is not there, say
});
