/*
 * Flicks the door curtain of level 53 and checks its angle and whether the dowager appears.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { act, ready, run } from '#test/playing.ts';

// Steps are positions relative to the start. [7, -13, -6] moves by 7, -20 and 7; the backward move
// is ignored, leaving 14, just short of flying up.
test.each([
  [[4, 8, 12, 16, 20], 0],
  [[7, -13, -6], 14],
  [[8, 16], -100],
])('the curtain flicked by %j ends at %i degrees', async (steps, angle) => {
  const { level } = await ready<FindPicture>(53);
  act(level, ['窗帘', ...steps]);
  run(0.6);
  expect(level.part('窗帘/帘布').angle).toBeCloseTo(angle);
  expect(level.part('垂帘听政').active).toBe(angle < 0);
});

// The sway peaks at 15 degrees after 0.2 seconds and needs 0.4 more to return.
test.each([0, -60])('the curtain moved by %i sways the way it wants to go', async (dx) => {
  const { level } = await ready<FindPicture>(53);
  act(level, ['窗帘', dx]);
  run(0.2);
  expect(level.part('窗帘/帘布').angle).toBeGreaterThan(10);
  run(0.5);
  expect([level.part('窗帘/帘布').angle, level.part('垂帘听政').active]).toEqual([0, false]);
});
