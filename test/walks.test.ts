import { beforeAll, expect, test } from 'vitest';
import { startHeadless } from '../tools/workbench/headless.ts';
import { type Run, walked } from '../tools/workbench/run.ts';

let run: Run;
beforeAll(async () => {
  run = await startHeadless();
}, 60_000);

test.each(walked)('level %i is won by its walkthrough', async (id) => {
  expect(await run.win(id)).toBeGreaterThan(0);
});
