/*
 * Checks that one touch on the whistler wakes the hidden part inside it and counts as one answer,
 * by comparing before and after.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

test('the whistle brings a kindred soul', async () => {
  const { level } = await ready<FindPicture>(221);
  const called = level.part('吹口哨/知音');
  expect(called.active).toBe(false);
  touch(level, '吹口哨');
  expect([called.active, level.answerNum]).toEqual([true, 1]);
});
