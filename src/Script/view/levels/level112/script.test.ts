/*
 * Checks the two things this level adds, the curtain's delay and the chat on the tablet. Each test
 * starts its own level, touches parts by name and moves the time on by hand.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, ready, run, swipe, touch } from '#test/playing.ts';

test('the curtain opens 3.5 s after the call', async () => {
  const { level, log } = await ready<FindPicture>(112);
  touch(level, '窗帘盖');
  run(3.4);
  expect(level.part('自动窗帘').active).toBe(false);
  run(0.2);
  expect([level.part('自动窗帘').active, log.at(-1)]).toEqual([true, '打开窗帘']);
});

test('any release of the tablet opens the chat; it counts once, and closing is no miss', async () => {
  const { level } = await ready<FindPicture>(112);
  const chat = level.showMask.child('聊天界面');
  // A movement of 0 is a plain tap and 60 a drag; both must open the chat. Each 0.3 s outlasts the
  // 0.2 s slide.
  for (const way of [0, 60]) {
    swipe(level.part('平板'), way);
    run(0.3);
    expect(chat.active).toBe(true);
    finger(chat);
    run(0.3);
    expect(chat.active).toBe(false);
  }
  expect([level.answerNum, level.gameStartFlag]).toEqual([1, false]);
});
