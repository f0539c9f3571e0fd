/*
 * Plays level 243 by its part names and checks the bill, the debt shown and what stands open. Each
 * test asks ready for a level, then touch taps a part or drops it on a target, and run lets game
 * time pass. Scenes that need time show their result only after such a run.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bill, expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready, run, touch } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(243);
  haggle(played.level, '新款包包 丝袜1 丝袜2 男士钱包 纹身贴 粉丝灯牌 增高鞋垫 实习工牌 催收小抄 闺女书包');
  expectLoss(played, 2.5);
});

// The second stocking is touched first, so the price has to follow the order of finding and not
// the part.
test('the first stocking is worth less than the pair, whichever it is', async () => {
  const { level } = await ready<DebtLevel>(243);
  touch(level, '丝袜2');
  touch(level, '丝袜1');
  expect(bill(level)).toEqual(['袜子 3000', '没洗的袜子 9000']);
});

test('the hammer hits the tile and the head once each, and the head is dear', async () => {
  const { level } = await ready<DebtLevel>(243);
  const owes = level.needMoney;
  for (const target of ['地砖', '大哥头', '大哥头']) {
    touch(level, '锤子', target);
    run(1.2);
  }
  // Two blows fall on the head, yet the debt grows by 10000 in all.
  expect([level.needMoney - owes, level.moneyLabel.text, level.part('金卡').shown]).toEqual([
    10000,
    `${owes + 10000}`,
    true,
  ]);
});

test('the drawer stays shut once the chain is out', async () => {
  const { level } = await ready<DebtLevel>(243);
  const open = ['抽屉', '男士金项链', '抽屉'].map((name) => {
    touch(level, name);
    return level.part('抽屉').child('开').active;
  });
  expect([open, bill(level)]).toEqual([[true, false, false], ['男士金项链 12000']]);
});

test('behind the curtain is nobody, until he gets his wallet back', async () => {
  const { level } = await ready<DebtLevel>(243);
  const window = level.part('窗户');
  const open = () => window.child('帘/开').active;
  touch(level, '窗户');
  expect(open()).toBe(true);
  run(1.6);
  expect(open()).toBe(false);
  touch(level, '窗户'); // just before he is called
  touch(level, '男士钱包', '窗户');
  run(2);
  // A touch alone lets the curtain fall within 1.6 s, so the wallet has to win over the closing
  // still due from the touch before it.
  expect([open(), level.part('大哥的馈赠').scale]).toEqual([true, 1]);
  touch(level, '大哥的馈赠');
  touch(level, '窗户');
  run(2);
  expect([bill(level), open()]).toEqual([['大哥的馈赠 20000'], true]);
});
