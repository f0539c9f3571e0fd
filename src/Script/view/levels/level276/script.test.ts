/*
 * Checks the losing round and that the safe stays shut to taps behind the painting.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(276);
  // 书 only slides aside and the first tap on 兔首 only opens the door, so twelve taps make ten
  // finds.
  haggle(played.level, '名画 金表 风水金蟾 游艇模型 跑路行李 哭穷眼药水 期权证书 迟到罚单 书 茶饼 兔首*2');
  expectLoss(played);
  expect(played.level.moneyLabel.text).toBe('79001');
});

test('the safe takes no tap while the painting hangs', async () => {
  const { level } = await ready<DebtLevel>(276);
  haggle(level, '保险柜');
  // The hint moves to the painting, and the keypad stays away.
  expect([level.clue.name, level.node.child('打卡机').active]).toEqual(['名画', false]);
});
