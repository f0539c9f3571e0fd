/*
 * Plays level 229 by touch and checks which parts show, how many answers count and what the clock
 * says.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, shown, touch } from '#test/playing.ts';

test('what the eye sees, what the camera sees, and what lies in the cabinet', async () => {
  const { level, log } = await ready<FindPicture>(229);
  const seen = () => shown(level, '透明女孩', '黑影', '敲碗', '破旧的手表');
  expect([log, seen()]).toEqual([['open choiceView'], [true, false, true, false]]);
  touch(level, '柜门');
  // Opening the door with the naked eye doesn't reveal the watch, which needs the camera as well.
  expect(seen()).toEqual([true, false, true, false]);
  touch(level, '手机');
  expect(seen()).toEqual([false, true, true, true]);
  touch(level, '手机');
  touch(level, '柜门');
  // The second touch on the phone did nothing, as the camera was already on; closing the door hid
  // the watch.
  expect(seen()).toEqual([false, true, true, false]);
  touch(level, '照片/showMask/关闭相机');
  expect(seen()).toEqual([true, false, true, false]);
  // None of these touches counted as an answer or cost time.
  expect([level.answerNum, level.timeDie]).toEqual([0, 120]);
});

test('the watch is found for nothing, and the cabinet stays open', async () => {
  const { level } = await ready<FindPicture>(229);
  for (const thing of ['手机', '柜门']) touch(level, thing);
  const before = level.timeDie;
  touch(level, '破旧的手表');
  expect([level.answerNum, level.timeDie, ...shown(level, '破旧的手表')]).toEqual([1, before, true]);
});
