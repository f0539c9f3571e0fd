/*
 * Opens the door, then tries two answers that are still hidden and the four that are not.
 */
import { expect, test } from 'vitest';
import type { Level_297 } from '#script/view/levels/level297/script.ts';
import { dared, uncover } from '#test/kinds/stories.ts';
import { finger, run, touch } from '#test/playing.ts';

test('later secrets cannot be found early, and the bill counts when it has been read', async () => {
  const { level } = await dared<Level_297>(297, 2.4);
  touch(level, '点击门');
  run(4.6);
  uncover(level, '透视C头发', '透视C血手印', '透视C皮鞭', '透视C安眠药', '透视C雕像', '透视C水费单');
  run(1);
  // Three, not four: the bill is still open, and the lock comes with the fourth find.
  expect([level.answerCount, level.locked]).toEqual([3, false]);
  finger({ x: 375, y: 667 });
  expect([level.answerCount, level.locked]).toEqual([4, true]);
});
