/*
 * Checks how far the rolled banner must be pulled before it unrolls, and that a lone touch does
 * nothing.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, finger, ready } from '#test/playing.ts';

test.each([
  [[-45, -90, -102], true],
  [[-45, -90, -98], false],
  [[-300], false],
])('the rolled banner pulled by %j unrolls: %s', async (heights, shows) => {
  const { level } = await ready<FindPicture>(77);
  const part = level.part('锦旗条');
  const rest = part.y;
  // The points are worked out before the finger moves, so they count from where the strip rests.
  finger(part, ...heights.map((dy) => beside(part, 0, dy)));
  expect([level.part('锦旗').active, part.y !== rest]).toEqual([shows, shows]);
});
