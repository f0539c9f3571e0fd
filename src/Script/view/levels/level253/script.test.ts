/*
 * Checks how far a touch on the lid may travel and still open it, and when the feast appears.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, swipe } from '#test/playing.ts';

test.each([
  [14, true],
  [16, false],
])('a touch on the lid that travels %i opens it half a second later: %s', async (way, shows) => {
  const { level } = await ready<FindPicture>(253);
  swipe(level.part('盖'), way);
  // 0.4 seconds is short of the half second delay, and the next 0.2 go past it.
  run(0.4);
  expect(level.part('佛跳墙泡面').active).toBe(false);
  run(0.2);
  expect(level.part('佛跳墙泡面').active).toBe(shows);
});
