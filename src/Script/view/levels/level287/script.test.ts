/*
 * Plays the level by touch and checks the count of proofs, the meter, the timing and the event
 * that ends it. Each test starts from a freshly loaded level. pick plays a string of steps such as
 * 锤子>保险柜, while touch and run leave the clock to the test.
 */
import { expect, test } from 'vitest';
import { pick } from '#test/kinds/evidence.ts';
import { ready, run, touch } from '#test/playing.ts';
import { until } from '#test/waiting.ts';
import type { Level_287 } from './script.ts';

/**
 * Fifteen steps for nine proofs: the photo, the hammer blow, 电脑 and the three hatches 包包, 抽屉 and
 * 柜子 just open the way to something else.
 */
const NINE = '照片*3 锤子>保险柜 古董 电视 电脑 打开 房产转移 聊天记录 包包 夜店卡 抽屉 墓地收据 柜子 药罐 煤气罐';

// The first nine are the same, so the meters differ by the tenth alone: 9500 against 9480 makes
// the gold under the floor worth 20 more than the dish. Either of these two turns the ending into
// a restart.
test.each([
  ['除颤器', 10000, 'open gamesucess'],
  ['黑暗料理', 9480, 'restart'],
  ['锤子>裂纹', 9500, 'restart'],
])('with "%s" as the tenth it ends at %d in "%s"', async (tenth, meter, end) => {
  const { level, events } = await ready<Level_287>(287);
  pick(level, NINE);
  expect([level.vCount, events]).toEqual([9, []]);
  pick(level, tenth);
  expect([level.meter.strNum, events]).toEqual([meter, [end]]);
});

test('no text lies over another: the sign below a page and the tray, her excuse and what it was worth', async () => {
  const { level } = await ready<Level_287>(287);
  const box = (name: string) => level.part(name).worldBox();
  touch(level, '聊天记录');
  run(0.6);
  expect(box('继续').y).toBeGreaterThan(box('板').y + box('板').height);
  touch(level, 'alertTX/bg');
  // This has to outlast the 0.8 s before she speaks, or there would be no bubble to measure.
  run(1.2);
  const bubbles = level.content.children.filter(({ name }) => name === 'speakItem');
  expect(box('飘着').y + box('飘着').height).toBeLessThanOrEqual(
    Math.min(...bubbles.map((bubble) => bubble.worldBox().y)),
  );
});

test('the verdict comes 2.9 s after the tenth flies, and there is no eleventh', async () => {
  const { level, events } = await ready<Level_287>(287);
  // The swap keeps the count at nine and leaves the antique in the open safe, ready to be tried as
  // the eleventh.
  pick(level, NINE.replace('古董', '除颤器'));
  touch(level, '黑暗料理');
  touch(level, '古董');
  run(2.75);
  expect([level.vCount, events]).toEqual([10, []]);
  run(0.25);
  expect(events).toEqual(['restart']);
});

test('she pleads with him for a second', async () => {
  const { level } = await ready<Level_287>(287);
  touch(level, '大嫂');
  const pleads = () => level.content.children.some(({ name }) => name === 'speakItem');
  // dsSpeak(PLEA, 2) starts the line after 0.8 s and gives it 2 - 1 = 1 s.
  expect([until(pleads), until(() => !pleads())]).toEqual([0.8, 1]);
});

// The knocks come in pairs and are forgotten in between, so the safe stays hidden. Both hammer
// blows play 敲木板, so its absence from the log shows that none landed.
test.each(['照片*2 照片*2 锤子>保险柜', '大嫂 电脑 包包 包包'])('nothing comes of "%s"', async (words) => {
  const { level, log } = await ready<Level_287>(287);
  pick(level, words);
  expect([level.vCount, level.busy, log.includes('敲木板')]).toEqual([0, false, false]);
});
