/*
 * Swipes the pillow of a freshly readied level and checks whether the charger has become active.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, swipe } from '#test/playing.ts';

// In the first row only -51 counts: -49 falls short of the 50 needed and 80 goes to the right,
// which leaves one push out of two.
test.each([
  [[-51, -49, 80], false],
  [[-51, -51], true],
])('the pillow pushed by %j shows the charger: %s', async (pushes, shows) => {
  const { level } = await ready<FindPicture>(177);
  for (const dx of pushes) swipe(level.part('枕头'), dx);
  expect(level.part('充电器').active).toBe(shows);
});
