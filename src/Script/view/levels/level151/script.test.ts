/*
 * Plays the loose brick of this level through knocks and a sideways push, and checks whether the
 * brick moved, whether it is still there and whether the blueprint shows.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, swipe, touch } from '#test/playing.ts';

// With two knocks a push of 250 does nothing, since the script wants three. After three, 190 stays
// under the limit of 200 and the brick remains, while 210 goes over it and the brick disappears.
// The blueprint shows in both cases.
test.each([
  [2, 250, { moved: false, brick: true, plan: false }],
  [3, 190, { moved: true, brick: true, plan: true }],
  [3, 210, { moved: true, brick: false, plan: true }],
])('after %i knocks the brick is pushed by %i', async (knocks, dx, after) => {
  // The starting x is copied out before the push, because the script changes brick.x in place.
  const { level } = await ready<FindPicture>(151);
  const brick = level.part('砖块');
  const { x } = brick;
  for (let i = 0; i < knocks; i++) touch(level, brick);
  swipe(brick, dx);
  expect({ moved: brick.x !== x, brick: brick.active, plan: level.part('蓝图').active }).toEqual(after);
});
