/*
 * Checks that uncovering steps cost no time, that the search is counted a single time, and that
 * touching the couple does not get in the way of moving the picture.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, finger, ready, touch } from '#test/playing.ts';

test('the search counts once and has no ring; lifting and waking are free, a miss is not', async () => {
  const { level } = await ready<FindPicture>(218);
  const screen = level.part('电脑').toWorld();
  touch(level, '氛围灯');
  touch(level, level.part('床').child('被子'));
  // The first touch opens the page and the second closes it and counts; the other two must change
  // nothing. With the lamp that makes 2 answers.
  for (let i = 0; i < 4; i++) finger(screen);
  expect([level.answerNum, level.answerLabels[1]?.text, level.timeDie]).toEqual([2, '如何遇见高富帅', 999]);
  // A spot beside the barbell with nothing to find: this miss takes 5 seconds, from 999 to 994.
  finger(beside(level.part('大杠铃'), -400));
  expect(level.timeDie).toBe(994);
});

test('fingers on the couple move a picture that is zoomed', async () => {
  const { level } = await ready<FindPicture>(218);
  level.viewport.zoom(1);
  level.viewport.pan(-2000, 2000);
  const { x } = level.showImg;
  // The place where the prefab puts the boyfriend, so the drag of 60 begins on him.
  const man = beside(level.showImg.toWorld({ x: 530, y: -660 }), 0);
  finger(man, beside(man, 60));
  expect([level.showImg.x - x, level.answerNum]).toEqual([60, 0]);
});
