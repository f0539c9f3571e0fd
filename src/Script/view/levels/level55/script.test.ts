/*
 * Plays level 55 by touch to check when 棉签 appears.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { act, ready, touch } from '#test/playing.ts';

test('the third tap on the head brings out the swab, and a drag is no tap', async () => {
  const { level } = await ready<FindPicture>(55);
  // Two taps take the staff from 80 to 40; a counted drag would make it 20.
  act(level, '猴头', ['猴头', 20], '猴头');
  expect([level.part('猴头/耳朵/金箍棒').x, level.part('棉签').active]).toEqual([40, false]);
  touch(level, '猴头');
  expect(level.part('棉签').active).toBe(true);
});
