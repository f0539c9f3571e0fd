/*
 * Tries two limits of level 184 from both sides: the swipe that removes the mask and the hold that
 * unmasks the flying thief.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { hold, ready, run, swipe, touch } from '#test/playing.ts';

test.each([
  [-29, true],
  [-31, false],
])('the thief of hearts pushed up by %i shows the mask: %s', async (dy, shows) => {
  const { level } = await ready<FindPicture>(184);
  swipe(level.part('偷心贼'), 0, dy);
  // Taking the mask off is no find yet, so the count stays 0.
  expect([level.part('明星口罩').active, level.answerNum]).toEqual([shows, 0]);
});

test.each([
  [1.9, 0],
  [2.1, 1],
])('the flying thief held for %f s is caught only by the next tap: %i', async (seconds, found) => {
  const { level } = await ready<FindPicture>(184);
  hold(level.part('飞贼'), seconds);
  run(1);
  // The release that ends the hold must not count as the catching tap.
  expect(level.answerNum).toBe(0);
  touch(level, '飞贼');
  expect(level.answerNum).toBe(found);
});
