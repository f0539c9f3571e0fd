/*
 * Plays the opening through to check that a find touched before the two seconds are up adds
 * nothing, and that touching both brothers adds one.
 */
import { expect, test } from 'vitest';
import type { Level_299 } from '#script/view/levels/level299/script.ts';
import { play, run, touch } from '#test/playing.ts';

test('nothing counts during the opening, and the brothers count as one', async () => {
  const { level } = await play<Level_299>(299);
  touch(level, '答案父母');
  run(2);
  for (const brother of ['答案兄弟1', '答案兄弟2']) touch(level, brother);
  expect(level.answerCount).toBe(1);
});
