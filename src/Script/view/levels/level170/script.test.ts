/*
 * Plays two of the level's mechanisms by touch and swipe and checks when their ghosts appear.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, swipe, touch } from '#test/playing.ts';

test('the second tap on the clock brings the vampire, and ticks after the chime', async () => {
  const { level, log } = await ready<FindPicture>(170);
  touch(level, '钟');
  expect(level.part('吸血鬼').active).toBe(false);
  touch(level, '钟');
  expect([level.part('吸血鬼').active, log]).toEqual([true, ['时钟', '12点报时', '时钟']]);
});

test('the coffin gives way to one long swipe to the left', async () => {
  const { level } = await ready<FindPicture>(170);
  const pull = (dx: number): boolean => {
    swipe(level.part('棺材'), dx);
    return level.part('懒鬼').active;
  };
  // Both -60 swipes count; -49 is too short and 60 goes right, so -51 makes the third pull.
  expect([-60, -60, -49, 60].map(pull)).not.toContain(true);
  expect(pull(-51)).toBe(true);
});
