/*
 * Plays the level through strings of moves, where a name alone is a tap and a>b drags a onto b.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bar, expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(238);
  // Eleven moves give ten finds, as 抽屉 only opens the chest; it has to come before 男士金项链, which is
  // hidden until then.
  haggle(played.level, '海岛机票 丝袜1 男士钱包 粉色贵宾 美容欠条 萝卜公章 磨牙饼干 可洗红漆 抽屉 男士金项链 钓鱼竿');
  expectLoss(played, 2.5);
});

test('the first stocking can only be taken, the second only be worn', async () => {
  const { level } = await ready<DebtLevel>(238);
  // The first drag comes too early and dresses nobody, and after 丝袜2 is taken a tap on 丝袜1 adds
  // nothing.
  haggle(level, '丝袜1>大嫂的腿 丝袜2 丝袜1');
  expect([bar(level), level.part('穿过的丝袜').active]).toEqual([['丝袜'], false]);
  haggle(level, '丝袜1>大嫂的腿 穿过的丝袜');
  expect(bar(level)).toEqual(['丝袜', '穿过的丝袜']);
});
