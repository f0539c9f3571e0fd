/*
 * Touches the drawers and checks the label, the time left alone and the number of opening sounds.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

test('a drawer opens once, and the picture judges the same tap', async () => {
  const { level, log } = await ready<FindPicture>(178);
  // This one touch opens the drawer and finds Δ体 in it, so its label is the first, already at the
  // size the script sets.
  touch(level, '抽屉3');
  expect(level.answerLabels[0]).toMatchObject({ text: 'Δ体', fontSize: 34 });
  // Kept to show that opening a drawer with no answer in it does not change timeDie.
  const before = level.timeDie;
  touch(level, '抽屉1');
  expect(level.timeDie).toBe(before);
  touch(level, '抽屉1');
  // Three touches but two sounds, since the second touch on 抽屉1 opens nothing.
  expect(log.filter((sound) => sound === '抽屉开')).toHaveLength(2);
});
