/*
 * Plays the level on a simulated clock and checks how it ends, how long each ending waits, and how
 * the body follows the weight. Times are chosen just before and just after a delay in script.ts,
 * so a changed delay there breaks the numbers here.
 */
import { expect, test } from 'vitest';
import { type Node, Skeleton } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bill, expectLoss, haggle } from '#test/kinds/debts.ts';
import { act, finger, ready, run } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(273);
  // Ten of the thirteen finds in the prefab. 蚊子, 干净又卫生的轻食 and 代餐饼干 are left out.
  haggle(
    played.level,
    '男神的照片 电视新闻 无糖蛋糕 书里的炸鸡 保温杯奶茶 鸡腿哑铃 跑步机衣架 代跑的狗 盆栽烤肠 外卖吊篮',
  );
  expectLoss(played);
});

// The dumbbell takes off 10 and the goal is 90, so only 100 lands on it: 99 ends at 89 and 101 at
// 91, and settled asks for strict equality.
test.each([
  [99, 'restart'],
  [100, 'open gamesucess'],
  [101, 'restart'],
])('from %i the last ten lead to %s', async (needMoney, outcome) => {
  const { level, events } = await ready<DebtLevel>(273);
  // With one answer left, the next find ends the level.
  Object.assign(level, { answerCount: 1, needMoney });
  haggle(level, '鸡腿哑铃');
  run(12);
  expect(events).toEqual([outcome]);
});

test('giving up loses after 2.2 s even at the right weight, and tells the goal', async () => {
  const { level, log } = await ready<DebtLevel>(273);
  // This makes settled true, yet NowCheck passes false to judge, so the right weight does not
  // help.
  level.needMoney = level.minMoney;
  finger(level.nowCheckBtn as Node);
  run(2.1);
  expect([log, level.minMoneyLabel?.text]).toEqual([[level.priceDataMap.失败?.str], '90']);
  run(0.2);
  expect(log.at(-1)).toBe('restart');
});

test('without a last word, giving up waits 3.2 s and the whole seconds of what she has begun to say', async () => {
  const { level, events } = await ready<DebtLevel>(273);
  // Without this entry NowCheck takes its longer branch, 3.2 plus the whole seconds of delayTime.
  delete level.priceDataMap.失败;
  level.soundTime = { [level.priceDataMap.点击大嫂?.str ?? '']: 1.5 };
  act(level, '大嫂动作', '大嫂动作');
  finger(level.nowCheckBtn as Node);
  // The restart falls between 5.1 and 5.3 s, which is 3.2 plus 2: Math.floor drops the fraction.
  run(5.1);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual(['restart']);
});

test('her shape follows her weight, and nothing is found while the mosquito drinks', async () => {
  const { level } = await ready<DebtLevel>(273);
  const body = level.part('大嫂动作/大嫂').need(Skeleton);
  // A positive price takes weight off. 30 leads to the second band, -15 back to the top by playing
  // shou4 in reverse, -30 changes no band, and 95 skips a band and plays only shou2.
  const shapes = [30, -15, -30, 95].map((price) => {
    level.AddMoney(price);
    const change = `${body.animation} ${body.timeScale}`;
    // Outlasts the wait(1) in AddMoney, after which the resting animation plays.
    run(1.1);
    return `${change} ${body.animation}`;
  });
  expect(shapes).toEqual(['shou1 1 daiji2', 'shou4 -1 daiji1', 'daiji1 1 daiji1', 'shou2 1 daiji3']);
  // At 1.1 s the bite still runs, so the dumbbell is refused; 2 s more pass its end at 3 s, and
  // only the mosquito is billed.
  act(level, ['蚊子', '大嫂动作'], 1.1, '鸡腿哑铃', 2);
  expect(bill(level)).toEqual(['蚊子 12']);
});
