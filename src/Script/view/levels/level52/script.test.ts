/*
 * Plays the soup lid of level 52 with scripted pushes and checks when it comes off and where it
 * ends up.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { act, ready, run, touch } from '#test/playing.ts';

// Steps are distances from where the finger came down, not increments. In [4, 82] the first 4 fall
// within the slack and are lost, so only 78 count, short of the 80 that must be passed.
test.each([
  [[79], false],
  [[81], true],
  [[4, 82], false],
  [[60, 30, 75], false],
])('the found lid pushed by %j comes off: %s', async (steps, off) => {
  const { level } = await ready<FindPicture>(52);
  touch(level, '海龟汤');
  run(0.5);
  act(level, ['海龟汤', ...steps]);
  run(0.6);
  expect(level.part('水煮鱼').active).toBe(off);
  if (!off) return;
  expect(level.part('海龟汤')).toMatchObject({ x: 108, y: -80, width: 100, height: 250 });
  expect(level.part('海龟汤/gai').angle).toBe(75);
});

// Each push of 75 starts its count afresh, so twenty of them never free the lid; they only move
// it, and the viewport has to stop it within reach.
test('short pushes add up only as far as the picture goes: the lid can still be pushed off', async () => {
  const { level } = await ready<FindPicture>(52);
  touch(level, '海龟汤');
  for (let i = 0; i < 20; i++) act(level, ['海龟汤', 75]);
  expect(level.part('海龟汤').x).toBeLessThan(level.showImg.width / 2);
  act(level, ['海龟汤', 81], 0.6);
  expect(level.part('水煮鱼').active).toBe(true);
});
