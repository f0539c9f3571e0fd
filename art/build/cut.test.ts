import { expect, test } from 'vitest';
import { art, rect } from '#art/kit/index.ts';
import { Cutter } from './cut.ts';
import { jobOf } from './job.ts';

test.each([
  ['an empty', '', false],
  ['a flat', rect(10, 10, 80, 80, '#ff0000'), false],
  ['a soft', rect(10, 10, 80, 80, '#ff0000'), true],
])('%s picture comes from the cache as it was drawn', async (_, svg, soft) => {
  const neverDrawn = `<!--${Math.random()}-->`;
  const job = jobOf(art(100, 100, svg + neverDrawn), {}, 1);
  const drawn = await new Cutter().cut(job, soft);
  const known = await new Cutter().cut(job, soft);
  expect(known).toEqual({ ...drawn, data: Buffer.from(drawn.data) });
  expect(known.soft).toBe(soft);
});
