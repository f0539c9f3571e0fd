/*
 * Plays the level through touches and checks the bill, the loss and the timing of the hammer.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bill, expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready, run, shown, touch } from '#test/playing.ts';

// Finding ten things is not enough by itself, because their prices have to cover the fee.
test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(242);
  haggle(played.level, '拳击手套 丝袜1 丝袜2 番茄酱 X光片 租的拐杖 轮滑鞋 群演证 碰瓷秘籍 舞王奖杯');
  expectLoss(played, 3);
});

// The slots are filled in the order of finding, so the second one gets 6000 under either name.
test('the first stocking is worth less than the pair, whichever it is', async () => {
  const { level } = await ready<DebtLevel>(242);
  touch(level, '丝袜1');
  touch(level, '丝袜2');
  expect(bill(level)).toEqual(['袜子 1000', '袜子2 6000']);
});

// After the swap the second stocking has no milk to go into. It stays in the level and is billed
// at 1000 as the first of its kind.
test('only one stocking is needed for the tea', async () => {
  const { level } = await ready<DebtLevel>(242);
  touch(level, '丝袜1', 'ad钙');
  touch(level, '丝袜2', '奶茶');
  run(0.4);
  touch(level, '奶茶');
  touch(level, '丝袜2');
  expect(bill(level)).toEqual(['奶茶 12000', '袜子 1000']);
});

// Looks at 0.5 and at 0.65 seconds, on both sides of the 0.6 that the blow lasts.
test('the hammer is heard at the drop, and the wall is open 0.6 s later', async () => {
  const { level, log } = await ready<DebtLevel>(242);
  const seen = () => shown(level, '锤子', '补墙缝', '私房钱');
  touch(level, '锤子', '补墙缝');
  expect([log, level.part('锤子').x - level.part('补墙缝').x]).toEqual([['砸墙'], 50]);
  run(0.5);
  expect(seen()).toEqual([true, true, false]);
  run(0.15);
  expect(seen()).toEqual([false, false, true]);
});
