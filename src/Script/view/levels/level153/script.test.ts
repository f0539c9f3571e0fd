/*
 * Drags the card to its locker and then taps it, checking the sounds, the card's place and the
 * count.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, touch } from '#test/playing.ts';

// The second drag proves that the locker opens once, as each sound is logged a single time. The
// run of 0.3 outlasts the script's delay of 0.2, without which 开门 and the backpack would still be
// missing.
test('the card opens the locker once, goes back, and counts only when tapped', async () => {
  const { level, log } = await ready<FindPicture>(153);
  const card = level.part('电子卡');
  const { x, y } = card;
  for (let i = 0; i < 2; i++) touch(level, card, '柜门');
  run(0.3);
  expect(log).toEqual(['感应', '开门']);
  expect([card.x, card.y, level.answerNum, level.part('健身背包').active]).toEqual([x, y, 0, true]);
  touch(level, card);
  expect(level.answerNum).toBe(1);
});
