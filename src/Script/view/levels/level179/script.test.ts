/*
 * Plays the level through touches and checks where a tap on the reader ends and a swipe begins,
 * that the tried keypad entries leave the door shut, and what becomes of the dragged badge.
 */
import { expect, test } from 'vitest';
import { Label } from '#engine';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, swipe, touch } from '#test/playing.ts';

test.each([
  [15, 1],
  [16, 0],
])('a way of %i on the reader finds %i', async (way, found) => {
  const { level } = await ready<FindPicture>(179);
  const { x, y } = level.part('电子打卡机').toWorld();
  swipe({ x: Math.round(x), y }, way);
  expect(level.answerNum).toBe(found);
});

// The fifth digit is dropped, as the screen holds four, yet it still clicks; shang does nothing,
// so that click stays last in the log.
test.each([
  [['1', '2', '3', '4', '5', 'shang'], '1234', '点击按键'],
  [['1', 'esc'], '', '点击按键'],
  [['1', 'ok'], '', 'cuowu'],
  [['1', '指纹'], '', 'cuowu'],
])('the keys %j leave "%s" and the door shut', async (keys, text, sound) => {
  const { level, log } = await ready<FindPicture>(179);
  // The first touch finds the reader, the second opens the keypad.
  for (const _ of [1, 2]) touch(level, '电子打卡机');
  const pad = level.part('打卡机/打卡机按键');
  for (const key of keys) touch(level, pad.child(key));
  run(3);
  expect([pad.child('文本').need(Label).text, log.at(-1), level.part('感应门动').x]).toEqual([text, sound, 0]);
});

test('a badge that misses goes back; on the reader it opens the door after 2.2 s', async () => {
  const { level } = await ready<FindPicture>(179);
  const badge = level.part('工作证动');
  const home = { x: badge.x, y: badge.y, siblingIndex: badge.siblingIndex };
  touch(level, '工作证');
  touch(level, badge, '财神收款码');
  expect(badge).toMatchObject(home);
  touch(level, badge, '电子打卡机');
  // The door waits 1.7 s and then slides for 0.5 s.
  run(2.1);
  expect(level.part('服务台').active).toBe(false);
  run(0.2);
  expect([level.part('服务台').active, level.part('感应门动').x]).toEqual([true, 400]);
});
