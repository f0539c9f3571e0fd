/*
 * Checks that a first tap on the mouse only opens the pocket, and that the second one counts as
 * found.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

test('the first tap only opens the pocket', async () => {
  const { level } = await ready<FindPicture>(172);
  touch(level, '袋鼠');
  expect([level.part('开').active, level.answerNum]).toEqual([true, 0]);
  touch(level, '袋鼠');
  expect(level.answerNum).toBe(1);
});
