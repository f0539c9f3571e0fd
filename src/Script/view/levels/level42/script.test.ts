/*
 * Plays the valley level through touches and checks the order in which its finds unlock, the reach
 * of the two draggable animals and the line between a tap and a stroke.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, touch } from '#test/playing.ts';

test('hat and sunflower wait for the sun, the cloud for a tap and then 16 moves; a miss is free', async () => {
  const { level } = await ready<FindPicture>(42);
  // Each move goes 8 further sideways, so even two of them travel past the 15 that still count as
  // a tap.
  const stroke = (moves: number) =>
    touch(level, '祥云', ...Array.from({ length: moves }, (_, i) => beside(level.part('祥云'), 8 * (i + 1))));
  for (const early of ['帽子', '向日葵', '人']) touch(level, early);
  // Twenty moves would be enough, but none count before the cloud has been found.
  stroke(20);
  expect([level.answerNum, level.part('香炉').active, level.timeDie]).toEqual([0, false, 999]);
  touch(level, '祥云');
  // One move short, and the next press starts again from nought, so 15 and 16 do not add up.
  stroke(15);
  touch(level, '向日葵');
  expect(level.answerNum).toBe(1);
  stroke(16);
  touch(level, '向日葵');
  touch(level, '太阳', beside(level.part('太阳'), 100));
  expect(level.part('太阳').x).toBeCloseTo(-30);
  touch(level, '太阳', '太阳触发点');
  touch(level, '帽子');
  expect([level.answerNum, level.part('太阳').x, level.part('香炉').active]).toEqual([2, 500, true]);
});

// The reach is 450. A rooster that misses goes home to 70 and one that joins stands at -500, while
// a clam that misses stays where it was dropped: 170 + 460 = 630.
test.each([
  ['公鸡', '相机', 460, 0, 70],
  ['公鸡', '相机', 440, 1, -500],
  ['蚌壳', '象拔蚌', 460, 0, 630],
])('%s let go from %s by %i', async (animal, answer, away, found, x) => {
  const { level } = await ready<FindPicture>(42);
  touch(level, animal, beside(level.part(answer), away));
  expect([level.answerNum, Math.round(level.part(animal).x)]).toEqual([found, x]);
});

test('a stroke across the cloud is still a tap, and the rooster can be taken off his elephant', async () => {
  const { level } = await ready<FindPicture>(42);
  const { x, y } = level.part('祥云').toWorld();
  // Only sideways travel is counted, so 40 straight down is still a tap.
  touch(level, '祥云', { x, y: y - 40 });
  touch(level, '公鸡', '相机');
  touch(level, '公鸡', '箱子');
  expect([level.answerNum, level.part('公鸡').x]).toEqual([2, 70]);
});
