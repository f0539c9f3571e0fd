/*
 * Plays the two finds that take more than one tap: the oil, which has to be dug out, and the shop,
 * whose page has to be closed.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { act, ready, touch } from '#test/playing.ts';

test('taps during a blow do nothing, and the one after the third blow finds the oil', async () => {
  const { level } = await ready<FindPicture>(270);
  act(level, '挖石油', 0.2, '挖石油', 0.4, '挖石油', 0.7, '挖石油', 0.2, '挖石油', 0.4);
  // The third blow uncovers the oil but does not count yet; the next tap does.
  expect([level.answerNum, level.part('挖石油人物').child('石油').active]).toEqual([0, true]);
  touch(level, '挖石油');
  expect(level.answerNum).toBe(1);
  expect(level.timeDie).toBeGreaterThan(115);
});

test('the shop opens its page, and closing that is the find', async () => {
  const { level } = await ready<FindPicture>(270);
  act(level, '网店', 0.5);
  expect([level.part('新农村网页').active, level.answerNum]).toEqual([true, 0]);
  touch(level, '新农村网页');
  expect([level.part('新农村网页').active, level.answerLabels[0]?.text]).toEqual([false, '网店']);
});
