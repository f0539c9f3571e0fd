/*
 * Checks that the slip has risen by 150 at 3.1 seconds, just after its wait of two seconds and
 * move of one.
 */
import { expect, test } from 'vitest';
import type { Level_146 } from '#script/view/levels/level146/script.ts';
import { ready } from '#test/playing.ts';

test('the pay slip rises', async () => {
  const { level } = await ready<Level_146>(146, 3.1);
  expect(level.ziFather.parent?.y).toBe(420 + 150);
});
