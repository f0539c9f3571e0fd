/** When the claimant is content, and what comes of asking him too early. */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { finger, ready, run } from '#test/playing.ts';

// No choice of finds leaves exactly as much, so the bill is set.
test.each([
  [246, '倒车雷达', 100, 'open gamesucess'],
  [246, '倒车雷达', 101, 'restart'],
  [254, '墙角蘑菇', 100, 'open gamesucess'],
  [254, '墙角蘑菇', 101, 'restart'],
  [264, '打气筒', 8, 'open gamesucess'],
  [264, '打气筒', 9, 'restart'],
  [275, '雨伞屋顶', 8, 'open gamesucess'],
  [275, '雨伞屋顶', 9, 'restart'],
])('%i: after %s, %i left leads to "%s"', async (id, clue, left, end) => {
  const { level, events } = await ready<DebtLevel>(id);
  level.answerCount = 1;
  level.needMoney = (level.priceDataMap[clue]?.price ?? 0) + left;
  level.OnAnswer(level.part(clue));
  run(15);
  expect(events).toEqual([end]);
});

test.each([
  [247, 2, '最低彩礼：50'],
  [267, 2.7, '最低身价：50'],
  [277, 3.2, '底价：0'],
])('%i: a check that comes too early shows the floor, and restarts after %d s', async (id, seconds, floor) => {
  const { level, log } = await ready<DebtLevel>(id);
  finger(level.nowCheckBtn as Node);
  expect(level.minMoneyLabel?.text).toBe(floor);
  run(seconds - 0.1);
  expect(log).not.toContain('restart');
  run(0.2);
  expect(log.at(-1)).toBe('restart');
});
