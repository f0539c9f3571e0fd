/*
 * Swipes the envelope of level 190 both ways and checks when the money appears.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, swipe } from '#test/playing.ts';

// Positive is upward. 51 just passes the 50 that the script asks for, while 90 downward must leave
// it shut.
test.each([
  [-90, false],
  [51, true],
])('the red packet pushed up by %i shows what is in it: %s', async (dy, shows) => {
  const { level } = await ready<FindPicture>(190);
  swipe(level.part('红包'), 0, dy);
  // The count stays 0 in both cases: opening the envelope is not itself a find.
  expect([level.part('礼金纸钱').active, level.answerNum]).toEqual([shows, 0]);
});
