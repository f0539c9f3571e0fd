/*
 * Checks that closing the stream early does not cancel the rocket: the second answer still arrives
 * between 3.8 and 4.1 s after the tablet.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, shown, touch } from '#test/playing.ts';

test('the rocket counts 4 s after the tablet, also when the stream was closed at once', async () => {
  const { level } = await ready<FindPicture>(127);
  touch(level, '平板');
  touch(level, 'zhiBoJian/直播/关闭');
  run(3.8);
  expect([shown(level, 'zhiBoJian'), level.answerNum]).toEqual([[false], 1]);
  run(0.3);
  expect(level.answerNum).toBe(2);
});
