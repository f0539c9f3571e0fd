/*
 * Checks which touches bring out the hidden finds: a swipe on the hut and a tap on the fish.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, swipe } from '#test/playing.ts';

test.each([
  ['房子', 49, '私人直升机', false],
  ['房子', 52, '私人直升机', true],
  ['小鱼干', 0, '宠物鲸鱼', true],
  ['小鱼干', 80, '宠物鲸鱼', false],
])('a touch on %s that travels %i shows %s half a second later: %s', async (cover, way, hidden, shows) => {
  const { level } = await ready<FindPicture>(241);
  swipe(level.part(cover), way);
  run(0.4);
  expect(level.part(hidden).active).toBe(false);
  run(0.2);
  expect(level.part(hidden).active).toBe(shows);
});
