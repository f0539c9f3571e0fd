/*
 * Haggles through level 236 by naming finds, where `a>b` uses a on b, and checks the losing sum
 * and the rule about the stockings.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bar, expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(236);
  haggle(played.level, '擀面杖 丝袜1 丝袜2 招生海报 轻功钢丝 香蕉皮 饼干砖 徒弟工资 赊账牌 橡皮大刀');
  expectLoss(played, 3);
});

// The second stocking is refused while the first is worn. Once that one is taken her legs are bare
// again, and the next appears as 大嫂穿过的丝袜2, whichever loose stocking was used.
test('she wears one stocking at a time', async () => {
  const { level } = await ready<DebtLevel>(236);
  haggle(level, '丝袜2>大嫂的腿 丝袜1>大嫂的腿');
  expect([level.part('丝袜1').active, level.part('大嫂穿过的丝袜2').active]).toEqual([true, false]);
  haggle(level, '大嫂穿过的丝袜 丝袜1>大嫂的腿 大嫂穿过的丝袜2');
  expect([bar(level), level.clue.name]).toEqual([['大嫂的丝袜', '大嫂的丝袜'], '大嫂穿过的丝袜2']);
});
