/*
 * Plays one losing game: ten finds, with the cupboard, drawer and floor opened on the way, come to
 * 90500, short of 100000.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(263);
  haggle(
    played.level,
    '小灵通 保健床垫 驻颜燕窝 貂皮抹布 巨婴奶瓶 退休金卡 帝王蟹 柜门 房产证 抽屉 玉镯子 锤子>砸地板点 发明专利',
  );
  expectLoss(played);
  expect(played.level.moneyLabel.text).toBe('90500');
});
