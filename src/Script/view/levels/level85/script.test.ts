/*
 * Plays level 85 by finger and checks that the trouser leg gives way upwards only.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, finger, ready } from '#test/playing.ts';

test.each([
  [[45, 90, 102], true],
  [[-45, -90, -135], false],
])('the trouser leg pulled by %j shows what is under it: %s', async (heights, shows) => {
  const { level } = await ready<FindPicture>(85);
  const part = level.part('搂裤腿');
  const rest = part.y;
  finger(part, ...heights.map((dy) => beside(part, 0, dy)));
  // Both flags follow the direction: a downward pull must neither move the hems nor uncover
  // anything.
  expect([level.part('东北裤衩').active, part.y !== rest]).toEqual([shows, shows]);
});
