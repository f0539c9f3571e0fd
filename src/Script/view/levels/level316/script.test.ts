/*
 * Drags the rag to the door in vain, taps the wall in vain, then wipes the wall and finds the
 * writing, after which the rag is gone.
 */
import { expect, test } from 'vitest';
import type { Level_316 } from '#script/view/levels/level316/script.ts';
import { dared } from '#test/kinds/stories.ts';
import { run, touch } from '#test/playing.ts';

test('the writing on the wall is found only after the rag has wiped it', async () => {
  const { level } = await dared<Level_316>(316, 0.7);
  touch(level, '抹布', '破门X');
  touch(level, '墙壁');
  expect([level.answerCount, level.timeDie]).toEqual([0, 994]);
  touch(level, '抹布', '墙壁');
  touch(level, '我不甘心X');
  run(1.5);
  expect([level.answerCount, level.part('抹布').active]).toEqual([1, false]);
});
