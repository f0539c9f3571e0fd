/*
 * Plays level 252 by gestures and checks a haul that falls short, then the side paths of the vase
 * and the scissors.
 */
import { expect, test } from 'vitest';
import { Skeleton } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(252);
  // Ten finds and three moves that uncover some of them: the door, a blow to the man and a blow to
  // the floor.
  haggle(
    played.level,
    '青花瓷花瓶 金戒指 文玩核桃 告密鹦鹉 蛐蛐别墅 胎教钢琴课 饭费账单 厕所门 翡翠马桶 锤子>男人 金牙 锤子>砸地板点 塑料防水层',
  );
  expectLoss(played);
  // That is 15900 short of the 100000 in the title.
  expect(played.level.moneyLabel.text).toBe('84100');
});

test('a vase that was taken whole still gives up the note, and stray scissors go back into the drawer', async () => {
  const { level } = await ready<DebtLevel>(252);
  haggle(level, '青花瓷花瓶 锤子>砸花瓶点 抽屉 剪刀>女人');
  expect([level.clue.name, level.part('纸条').active, level.part('剪刀').active]).toEqual(['青花瓷花瓶', true, false]);
  // The second 抽屉 comes after the cut has removed the drawer's button, so the drawer must stay
  // shut.
  haggle(level, '抽屉 剪刀>补丁 抽屉 锤子>男人');
  expect([level.part('私房钱').active, level.part('抽屉').child('开').active]).toEqual([true, false]);
  expect(level.part('男人').need(Skeleton).animation).toBe('da2');
});
