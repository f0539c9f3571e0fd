/*
 * Checks when the dragged star may shine, by playing the real level with the window open or shut.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, run, touch } from '#test/playing.ts';

// The allowed box is under 400 sideways and under 100 up or down, so 395 and 95 pass, while 405 or
// -105 fails.
test.each([
  [false, 0, 0, false],
  [true, 395, 95, true],
  [true, 405, 0, false],
  [true, 0, -105, false],
])('window open %s, the star let go at %i, %i from its place shines: %s', async (open, dx, dy, shines) => {
  const { level } = await ready<FindPicture>(107);
  if (open) touch(level, '开春大吉');
  run(3);
  touch(level, '吉星', beside(level.part('吉星高照'), dx, dy));
  expect([level.part('吉星').active, level.answerNum]).toEqual([!shines, Number(open) + Number(shines)]);
});
