/*
 * Plays the level through strings of moves and checks the count, the meter and the events that
 * result. Nine good proofs leave it undecided, and a bad tenth restarts it.
 */
import { expect, test } from 'vitest';
import { pick } from '#test/kinds/evidence.ts';
import { ready, run, swipe } from '#test/playing.ts';
import { Level_10_BJB, type Level_288 } from './script.ts';

const BLOWS = '锤子>猪八戒 锤子>猪八戒 锤子>猪八戒 锤子>猪八戒';
/**
 * The four blows give one proof, the mask; with the card, uniform, news, notice, grave view,
 * letter, ruin and bag that makes nine.
 */
const NINE = `${BLOWS} 夜店卡 衣柜 JK服>猪八戒 电视 通知单 窗户 墓景房 锤子>地板 情书 抹布>屋子 危房 冒牌包包`;

test.each([
  ['抽屉 健身卡', 30000],
  ['笔记本 alertBJB/mask', 60000],
])('with "%s" as the tenth it is lost at %d', async (tenth, meter) => {
  const { level, events } = await ready<Level_288>(288);
  pick(level, NINE);
  expect([level.vCount, events]).toEqual([9, []]);
  pick(level, tenth);
  expect([level.meter.strNum, events]).toEqual([meter, ['restart']]);
});

test('nothing comes of other uses', async () => {
  const { level, log } = await ready<Level_288>(288);
  // He still wears his handsome face here, so uniform and television both turn back before they
  // lock anything.
  pick(level, '衣柜 JK服>猪八戒 电视 猪八戒 老太婆 女孩');
  expect([level.vCount, level.busy, log.includes('敲木板')]).toEqual([0, false, false]);
});

// The page turns beyond 160, not at it, in both directions.
test.each([
  [[160], 0],
  [[161], 1],
  [[161, -160], 1],
  [[161, -161], 0],
])('pulled by %j the notebook shows page %d, and nothing is chosen', async (pulls, page) => {
  const { level } = await ready<Level_288>(288);
  pick(level, '笔记本');
  const middle = level.part('alertBJB/mask').toWorld();
  for (const pull of pulls) {
    swipe(middle, 0, pull);
    run(0.3);
  }
  expect([level.part('alertBJB').need(Level_10_BJB).page, level.vCount]).toEqual([page, 0]);
});
