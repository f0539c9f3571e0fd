/*
 * Plays the level through the shared helpers and checks the losing end, the counting of pairs and
 * the seller's alternating replies.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bill, expectLoss, haggle } from '#test/kinds/debts.ts';
import { act, ready } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(256);
  // Ten finds: one member stands for each pair, and the toilet and the stele are treated with
  // mallet and cloth before they are tapped.
  haggle(
    played.level,
    '开光金蟾 隔壁广场舞 拆家王者1 青龙白虎镇宅图2 新闻报道 二手墓地转让合同 豪华座椅*2 智能洒水养护系统*2 锤子>卫生间 抹布>样板碑 卫生间 样板碑',
  );
  expectLoss(played);
});

test('a pair counts once, and the seller has two answers', async () => {
  const { level, log } = await ready<DebtLevel>(256);
  act(level, '墓总', '墓总', '墓总');
  // Taps 1 and 3 are odd and get the plain line; tap 2 is even and gets the entry ending in 1.
  expect(log).toEqual(['点击墓总', '点击墓总1', '点击墓总'].map((name) => level.priceDataMap[name]?.str));
  act(level, '拆家王者2');
  expect(level.answerIcons[0]?.node.scale).toBe(0);
  act(level, '拆家王者1', 0.1, '拆家王者1');
  // The other member of a found pair adds no second entry, even when tapped twice.
  expect(bill(level)).toEqual(['拆家王者 7000']);
  expect(level.answerIcons[0]?.node.scale).toBeGreaterThan(0);
});
