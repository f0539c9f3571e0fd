import { expect, test } from 'vitest';
import { Label, Skeleton } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(240);
  haggle(played.level, '抽屉上 增高鞋垫 抽屉下 金面膜 武松家书 砒霜 西门回扣 两份婚书 美颜画像 叉竿 头巾 炊饼');
  expectLoss(played, 2.5);
});

test('one drawer shuts the other, and what is used on him pays without being a find', async () => {
  const { level } = await ready<DebtLevel>(240);
  const owed = level.needMoney;
  haggle(level, '抽屉下 抽屉上');
  expect([level.part('金面膜').active, level.part('增高鞋垫').active]).toEqual([false, true]);
  haggle(level, '增高鞋垫>武大郎区域 抽屉上 抽屉下 金面膜>武大郎区域 柜子 1800平豪宅>武大郎区域');
  expect([owed - level.needMoney, level.answerNum, level.part('增高鞋垫').active]).toEqual([620000, 0, false]);
  expect(level.part('武大郎').need(Skeleton).animation).toBe('daiji4');
  expect(level.part('身高值').child('数').need(Label).text).toBe('180cm');
});
