/*
 * Plays level 33 by finger: a touch ten left of the window's box costs no time, and one just
 * inside its corner ends in a dialog.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, ready } from '#test/playing.ts';

test('a tap beside the window is none, and a miss in the last seconds asks for more time', async () => {
  const { level, events } = await ready<FindPicture>(33);
  const { x, y } = level.showMask.worldBox();
  level.gameStartFlag = true;
  // Little enough for a single miss to use up.
  level.timeDie = 5;
  finger({ x: x - 10, y: 667 });
  expect(level.timeDie).toBe(5);
  finger({ x: x + 5, y: y + 5 });
  expect(events).toEqual(['open gameconfirm']);
});
