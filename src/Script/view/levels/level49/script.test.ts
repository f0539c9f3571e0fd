/*
 * Plays level 49 on simulated time. The hammer is dropped wide of the wall, then on it, and the
 * checks fall at 4.1, 5.9 and 6.1 s, around the break at 4.2 and the cry at 6.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, run, touch } from '#test/playing.ts';

test('the hammer stays where it misses; at the wall it takes 4.2 s, and the cry comes at 6', async () => {
  const { level, log } = await ready<FindPicture>(49);
  touch(level, '80大锤');
  touch(level, '隐藏锤子', beside(level.part('墙'), 460));
  run(0.6);
  expect([Math.round(level.part('隐藏锤子').x), level.part('隐藏锤子').width]).toEqual([490, 579]);
  touch(level, '隐藏锤子', '墙');
  run(4.1);
  expect(level.part('隔壁邻居').active).toBe(false);
  run(1.8);
  expect([level.part('隔壁邻居').active, log.slice(1)]).toEqual([true, ['大锤八十', '碎石']]);
  run(0.2);
  expect(log.at(-1)).toBe('惊呼');
});
