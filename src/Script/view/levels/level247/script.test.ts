/*
 * Plays level 247 through its glass: the direct tap on 通缉令 counts nothing, the first inspection of
 * 地中海 only changes the picture, and the second finds it.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { inspect } from '#test/kinds/finds.ts';
import { ready, touch } from '#test/playing.ts';

test('only the glass finds anything, and the wig takes two taps', async () => {
  const { level } = await ready<DebtLevel>(247);
  touch(level, '通缉令');
  inspect(level, '地中海');
  expect(level.answerNum).toBe(0);
  inspect(level, '地中海');
  expect(level.clue.name).toBe('地中海');
});
