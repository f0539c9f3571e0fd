/*
 * Pins the edge of the robe's swipe: 49 to the left leaves the card hidden, 50 shows it, and
 * neither counts as an answer.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, swipe } from '#test/playing.ts';

test.each([
  [-49, false],
  [-50, true],
])('the robe pushed by %i shows the card: %s', async (dx, shows) => {
  const { level } = await ready<FindPicture>(185);
  swipe(level.part('脱袈裟'), dx, 0);
  expect([level.part('加油卡').active, level.answerNum]).toEqual([shows, 0]);
});
