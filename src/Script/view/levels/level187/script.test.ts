import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, finger, ready, run, swipe } from '#test/playing.ts';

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

test.each([
  ['before he says them', 0, 0, 5],
  ['while they are to be read', 1.5, 1, 0],
  ['after that', 4.5, 0, 5],
])('a tap where his words stand, %s', async (_, after, found, costs) => {
  const { level } = await ready<FindPicture>(187);
  if (after) swipe(level.part('盖子'), 100);
  run(after);
  level.gameStartFlag = true;
  const { timeDie } = level;
  finger(beside(level.part('九转大肠'), 190, 185));
  expect([level.answerNum, timeDie - level.timeDie]).toEqual([found, costs]);
});
