/*
 * Checks when the clue of a close-up counts, and that it counts once.
 */
import { expect, test } from 'vitest';
import type { StagedClueLevel } from '#script/view/kinds/StagedClue/StagedClueLevel.ts';
import { ready, run, touch } from '#test/playing.ts';

test.each([
  ['合照', 1],
  ['费用单', 0],
])('a close-up of %s, left alone, counts %i', async (clue, count) => {
  const { level } = await ready<StagedClueLevel>(322, 8);
  touch(level, `${clue}X`);
  // 2 seconds open and 1 of fading make 3, so 合照 counts between 2.9 and 3.1, while 费用单 waits for a
  // touch.
  run(2.9);
  expect(level.answerCount).toBe(0);
  run(0.2);
  expect(level.answerCount).toBe(count);
});

test('a close-up keeps the stage still, and gives one card when touch and timer meet', async () => {
  const { level } = await ready<StagedClueLevel>(322, 8);
  touch(level, '合照X');
  run(1.95);
  touch(level, '病危通知X');
  touch(level, '怀表X');
  run(3);
  expect(level.answerCount).toBe(1);
});
