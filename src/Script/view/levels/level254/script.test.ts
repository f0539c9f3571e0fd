/*
 * Plays the level by its own gestures and checks two outcomes: ten finds that leave the price too
 * high, and what remains after the jump on the bed and the find of the school.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bar, expectLoss, haggle } from '#test/kinds/debts.ts';
import { act, ready, run } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(254);
  haggle(
    played.level,
    '状元故居 墙角蘑菇 智能空调*2 电线短路*2 高端淋浴*2 马桶喷泉*2 海藻过滤系统*2 窗户 幼儿园 假新闻 电视',
  );
  act(played.level, '天价物业费', 0.5, '物业费', 0.9);
  expectLoss(played);
});

test('after the jump on the bed he is home and has no more to say; the school stays in the window', async () => {
  const { level, log } = await ready<DebtLevel>(254);
  run(1);
  log.length = 0; // the opening
  const hero = level.part('大力');
  // Read before the drag, because this is the place he must be back at once the jump is over.
  const { x, y } = hero;
  haggle(level, '大力>床 大力');
  // One '跳' comes from the timeline, the other from the collapse together with '撞车'; the tap
  // afterwards adds no sound.
  expect([log, hero.x, hero.y]).toEqual([['跳', '跳', '撞车'], x, y]);
  haggle(level, '窗户 幼儿园');
  expect([bar(level), level.part('幼儿园').active]).toEqual([['幼儿园'], true]);
});
