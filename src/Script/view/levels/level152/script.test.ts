/*
 * Checks that the helpers on the roof stay hidden until the phone is found.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

// The count of 1 shows that the helpers' appearance is not itself counted as a find.
test('finding the phone brings the helper', async () => {
  const { level } = await ready<FindPicture>(152);
  const called = level.part('场外援助');
  expect(called.active).toBe(false);
  touch(level, '手机');
  expect([called.active, level.answerNum]).toEqual([true, 1]);
});
