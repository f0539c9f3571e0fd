/*
 * Plays level 182 in simulated time and checks when a scare counts, when it falls silent and how
 * near the ball must be dropped. The waits are worked out from the loops in the script, so new
 * durations there call for new numbers here.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, run, touch } from '#test/playing.ts';

test('the wild man counts only after his first swing, and costs nothing before', async () => {
  const { level, dare, log } = await ready<FindPicture>(182);
  dare(true);
  // The haunting starts after 0.3 seconds and the neighbour waits 6 more, so at 6.1 he has not
  // shown himself.
  run(6.1);
  level.gameStartFlag = true;
  touch(level, '隔壁的野人');
  expect(level.answerNum).toBe(0);
  expect(level.timeDie).toBeGreaterThan(118);
  // Now at 13.4, just past his second swing at 13.3, and yet 黑影 was heard once.
  run(7.3);
  touch(level, '隔壁的野人');
  expect(level.answerNum).toBe(1);
  expect(log.filter((sound) => sound === '黑影')).toHaveLength(1);
});

test('where her face shows and fades, a tap finds no sewing machine and costs nothing', async () => {
  const { level } = await ready<FindPicture>(182);
  level.gameStartFlag = true;
  // 80 above her middle at -470 is -390, the centre of the tap area over her face.
  touch(level, beside(level.part('女鬼'), 0, 80));
  run(1);
  expect([level.answerNum, level.timeDie > 118]).toEqual([0, true]);
});

test.each([
  ['摇椅', '摇椅', false],
  ['缝纫机', '缝纫机', false],
  ['灯', '灯电流', true],
])('%s found, and whether %s is still heard', async (answer, sound, still) => {
  const { level, dare, log } = await ready<FindPicture>(182);
  dare(true);
  run(1);
  touch(level, answer);
  log.length = 0;
  // Long enough for the lamp, whose first crackle comes at 10.3 seconds.
  run(12);
  expect(log.includes(sound)).toBe(still);
});

// One step to either side of the drop limit of 150.
test.each([
  [151, 0],
  [149, 1],
])('the ball let go %i from its spot, and touched', async (away, found) => {
  const { level, dare } = await ready<FindPicture>(182);
  dare(true);
  run(0.4);
  touch(level, '皮球', beside(level.part('皮球点').toWorld(), away));
  run(1);
  touch(level, '皮球');
  const { y } = level.part('皮球');
  run(0.3);
  expect([level.answerNum, level.part('皮球').y]).toEqual([found, y]);
});
