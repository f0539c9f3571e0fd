/*
 * Plays the level without a screen to pin down how it is lost and how eating, talking and cooking
 * get along.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bar, expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready, run, touch } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(271);
  const { level } = played;
  // Five dishes and then four reach the counts 5 and 9 at which he grows, and the pause lets each
  // growth of 1.67 seconds finish.
  for (const dishes of ['佛跳墙 雪蟹 生蚝 冰淇淋 鹅肝', '澳洲牛扒 麻辣小龙虾 三文鱼刺身 肥肠']) {
    haggle(level, dishes);
    run(3); // he grows
  }
  haggle(level, '蛋炒饭');
  expectLoss(played);
  expect(level.needMoney).toBe(278);
});

test('of two dishes at once only the later is talked about, and what is eaten makes no recipe', async () => {
  const { level, log } = await ready<DebtLevel>(271);
  touch(level, '馒头');
  touch(level, '麻辣小龙虾');
  // Half a second covers the gulp of 0.1 and the 0.05 before he speaks.
  run(0.5);
  expect(log).not.toContain(level.priceDataMap.馒头?.str);
  expect(log).toContain(level.priceDataMap.麻辣小龙虾?.str);
  // The crayfish is already eaten, so dropping the steak on it must cook nothing.
  touch(level, '澳洲牛扒', '麻辣小龙虾');
  run(1);
  touch(level, '澳洲牛扒');
  expect(level.part('澳龙').active).toBe(false);
  expect(bar(level).at(-1)).toBe('澳洲牛扒');
});
