/*
 * Plays level 189 far enough to open the invitation and close it again, checking that the closing
 * tap costs and earns nothing.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, ready, touch } from '#test/playing.ts';

test('the tap that closes the invitation is not judged', async () => {
  const { level } = await ready<FindPicture>(189);
  touch(level, '邀请函');
  const letter = level.node.child('labelView');
  // Read after the find, so only a change made by the closing tap can fail the comparison.
  const seconds = level.timeDie;
  expect(letter.active).toBe(true);
  finger(letter);
  expect([letter.active, level.answerNum, level.timeDie]).toEqual([false, 1, seconds]);
});
