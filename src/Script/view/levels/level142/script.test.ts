/*
 * Checks the sign painter's level by playing it: what a tap costs, what the rings show, how far
 * the picture zooms and what the layout helper prints.
 */
import { expect, test, vi } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { level_142 } from '#script/view/levels/level142/script.ts';
import { part, playChanged } from '#test/kinds/hunts.ts';
import { finger, play, run } from '#test/playing.ts';

test('in a picture the first miss and a drag are free, and the ring of the answer turns red at a find', async () => {
  const { level } = await play<level_142>(142);
  const spot = part(level, '按');
  expect(level.time?.text).toBe('');
  finger(level.showMask);
  finger(level.showMask, spot);
  expect([level.timeDie, level.AnswerNum]).toEqual([999, 0]);
  game.events.emit(GameEventName.LOOK_ANSWER);
  // The first tap finds the character. The second meets a hotspot that is already switched off, so
  // it is a miss and costs 5: 999 becomes 994.
  finger(spot);
  finger(spot);
  // 按 is the first hotspot, so its ring is the first of the eight; the find recolours the green
  // ring instead of adding a ninth.
  const rings = level.circleNode.children.map(({ color }) => color);
  expect(rings).toEqual([0xff0000, ...Array<number>(7).fill(0x00ff00)]);
  expect([level.timeDie, level.AnswerNum, part(level, '安').active]).toEqual([994, 1, true]);
});

test.each([
  [142, 0.75],
  [95, 1.5],
])('as level %i the picture comes to rest at %d times its size', async (levelNum, scale) => {
  const { level } = await playChanged<level_142>(142, (level) => level.assign({ levelNum }));
  // The zoom waits 1 second and takes 0.5, so it is over by 1.6.
  run(1.6);
  expect(level.showImg.scale).toBe(scale);
});

test('laying out a picture puts the hotspots onto their marks and prints its data', async () => {
  const { level } = await play<level_142>(142);
  const log = vi.spyOn(console, 'log').mockReturnValue();
  // Places snap to halves: 10.3 becomes 10.5 and 20.1 becomes 20, first for the mark and then for
  // its hotspot.
  part(level, '安').setPosition(10.3, 20.1);
  level.checkOutAndXY();
  expect([part(level, '按').x, part(level, '按').y]).toEqual([10.5, 20]);
  expect(log).toHaveBeenCalledWith(JSON.stringify(level.ziJson.Quest));
});
