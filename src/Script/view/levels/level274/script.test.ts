/*
 * Checks the two finds that take a step beforehand, the broken ceiling and the phone.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { act, ready, run, touch } from '#test/playing.ts';

test('half a second after a tap on the ceiling it is broken', async () => {
  const { level } = await ready<FindPicture>(274);
  touch(level, '天花板');
  // 0.4 and then 0.6 s lie on either side of the script's delay of 0.5 s.
  run(0.4);
  expect(level.part('弄坏天花板').active).toBe(false);
  run(0.2);
  expect(level.part('弄坏天花板').active).toBe(true);
});

test('the phone opens its screen, and closing that is the find', async () => {
  const { level } = await ready<FindPicture>(274);
  act(level, '手机', 0.5);
  // Opening the screen counts for nothing yet; the answer is given from the closed callback.
  expect([level.part('手机屏幕').active, level.answerNum]).toEqual([true, 0]);
  touch(level, '手机屏幕');
  expect([level.part('手机屏幕').active, level.answerLabels[0]?.text]).toEqual([false, '表情包轰炸']);
});
