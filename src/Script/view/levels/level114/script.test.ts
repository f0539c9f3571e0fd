/*
 * Plays the drag and tap handlers in turn: a tap and a rightward swipe leave the comic uncounted,
 * a leftward swipe stops at 180, and then a tap counts.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, ready, swipe } from '#test/playing.ts';

test('the comic slides between its bag and x 180, and only there a tap finds it', async () => {
  const { level } = await ready<FindPicture>(114);
  const comic = level.part('漫画书');
  const inBag = comic.x;
  finger(comic);
  swipe(comic, 200);
  expect(comic.x).toBe(inBag);
  swipe(comic, -200, 30);
  expect([comic.x, level.answerNum]).toEqual([180, 0]);
  finger(comic);
  expect(level.answerNum).toBe(1);
});
