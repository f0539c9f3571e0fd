import { expect, test } from 'vitest';
import { art, rect } from '#art/kit/index.ts';
import { Cutter } from './cut.ts';
import { extended, jobOf } from './job.ts';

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

const mirrored = (size: number) => {
  const leftIsRed = rect(0, 0, size, size, '#0000ff') + rect(0, 0, size / 2, size, '#ff0000');
  return jobOf(art(size, size, leftIsRed), { look: 'bare', flip: true }, 1);
};
test.each([
  ['a thing', mirrored(100)],
  ['a background', mirrored(600)],
  ['an extended place', extended(mirrored(600), 1)],
])('%s that is mirrored looks the other way', async (_, job) => {
  const { data } = await new Cutter().cut(job);
  expect([...data.subarray(0, 4)]).toEqual([0, 0, 255, 255]);
});

test('a mirrored thing keeps what sticks out of its box on one side', async () => {
  const flag = art(100, 100, rect(-40, 0, 140, 100, '#ff0000'));
  expect(await new Cutter().cut(jobOf(flag, { look: 'bare', flip: true }, 1))).toMatchObject({ left: 0, width: 140 });
});
