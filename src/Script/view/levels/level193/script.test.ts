/*
 * Checks that the hidden book becomes an answer only after it has been pulled up far enough.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, swipe, touch } from '#test/playing.ts';

// The two distances sit on either side of the 50 that the script demands.
test.each([
  [49, 0],
  [51, 1],
])('the book pulled up by %i counts at a tap: %i', async (dy, found) => {
  const { level } = await ready<FindPicture>(193);
  swipe(level.part('母猪的产后护理'), 0, dy);
  touch(level, '母猪的产后护理');
  expect(level.answerNum).toBe(found);
});
