/*
 * Plays level 264 through ten finds, three of them opened by a tool first, and expects a loss with
 * needMoney at 58.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(264);
  haggle(
    played.level,
    '天价冰淇淋 燃油宝 打气筒 回油管 9.8号汽油 降价新闻 整改通知 抹布>加水站 加水站 抹布>今日油价 今日油价 锤子>砸地板点 地沟油',
  );
  expectLoss(played);
  expect(played.level.needMoney).toBe(58);
});
