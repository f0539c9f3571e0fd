/*
 * Checks that a short push leaves the dagger hidden and a longer one shows it.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, swipe } from '#test/playing.ts';

// The script asks for 100, so the two pushes lie just either side.
test.each([
  [99, false],
  [101, true],
])('the sleeve pushed by %i shows the dagger: %s', async (dx, shows) => {
  const { level } = await ready<FindPicture>(156);
  swipe(level.part('袖子'), dx);
  expect(level.part('青龙匕首').active).toBe(shows);
});
