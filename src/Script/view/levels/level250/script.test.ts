import { expect, test } from 'vitest';
import { bill, haggle } from '#test/kinds/debts.ts';
import { finger, ready, run } from '#test/playing.ts';
import type { Level_250 } from './script.ts';

const MIDDLE = { x: 375, y: 667 };

test('repeats add up, every fourth of the trap pays back, and an empty purse wins', async () => {
  const { level, events } = await ready<Level_250>(250);
  finger(MIDDLE);
  haggle(level, '夕阳红产业*4');
  finger(level.titleBtn);
  expect([bill(level), level.needMoney]).toEqual([['夕阳红产业 36000000'], 64e6]);
  haggle(level, '夕阳红产业');
  expect(level.needMoney).toBe(155e6);
  level.needMoney = 1;
  haggle(level, '钱堆1>阿富');
  expect(events).toEqual([]);
  run(0.9);
  expect(events).toEqual(['open gamesucess']);
});

test('what finds no free slot is charged all the same, and what has no price is not for sale', async () => {
  const { level } = await ready<Level_250>(250);
  finger(MIDDLE);
  level.answerNum = level.answerCount;
  delete level.priceDataMap.黄金跑车;
  haggle(level, '名画*2 黄金跑车');
  expect([level.needMoney, level.answerNum]).toEqual([92e6, 10]);
});
