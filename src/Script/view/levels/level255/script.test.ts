/*
 * Checks both buttons that uncover a find, with the same steps for each.
 */
import { expect, test } from 'vitest';
import { ready, run, touch } from '#test/playing.ts';
import type { Level_255 } from './script.ts';

test.each([
  ['柜门', '有血迹的奖杯', 0.5],
  ['手机', '加班短信', 0.25],
])('%s costs nothing and uncovers %s after %f s', async (button, answer, after) => {
  const { level } = await ready<Level_255>(255);
  touch(level, '催工花圈');
  touch(level, button);
  // Stops 0.1 s short of the uncovering; the 0.15 s further down passes it by 0.05 s.
  run(after - 0.1);
  expect([level.part(answer).active, level.timeDie > 994]).toEqual([false, true]);
  run(0.15);
  touch(level, answer);
  expect([level.answerNum, level.tipsNode.active]).toEqual([2, true]);
});
