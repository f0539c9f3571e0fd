import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, swipe } from '#test/playing.ts';

test.each([
  ['屏风', 40, 39, '生日应援', false],
  ['屏风', 40, 41, '生日应援', true],
  ['盖子', 39, 0, '九转大肠', false],
  ['盖子', 41, 0, '九转大肠', true],
])('%s pushed by (%i, %i) shows %s: %s', async (prop, dx, dy, part, shows) => {
  const { level } = await ready<FindPicture>(187);
  swipe(level.part(prop), dx, dy);
  expect([level.part(part).active, level.answerNum]).toEqual([shows, 0]);
});
