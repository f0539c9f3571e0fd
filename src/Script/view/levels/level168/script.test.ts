/*
 * Checks that the magnet scores nothing when tapped at first or when dropped on the plate, and
 * counts on the tap after that.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

test('the magnet counts only on the plate', async () => {
  const { level } = await ready<FindPicture>(168);
  touch(level, 'U盘');
  expect(level.answerNum).toBe(0);
  touch(level, 'U盘', '盘子');
  expect(level.answerNum).toBe(0);
  touch(level, 'U盘');
  expect(level.answerNum).toBe(1);
});
