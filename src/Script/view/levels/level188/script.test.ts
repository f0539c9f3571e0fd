import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, swipe } from '#test/playing.ts';

test.each([
  [79, false],
  [81, true],
])('the tiger pushed by %i is made of paper: %s', async (dx, shows) => {
  const { level } = await ready<FindPicture>(188);
  swipe(level.part('老虎'), dx);
  expect(level.part('纸老虎').active).toBe(shows);
});
