/*
 * Plays the level by tapping parts by name: a number of right steps first, then the trap or
 * gesture under test. It covers the wrong choices and how they end, the countdown, swipes, and the
 * win.
 */
import { expect, test } from 'vitest';
import { awaited, expectTrap, night } from '#test/kinds/nights.ts';
import { readHint, run, swipe, touch } from '#test/playing.ts';
import { expectAfter } from '#test/waiting.ts';

/**
 * The order is that of the story, since a test takes the first so many steps to arrive at a given
 * choice. After seven of them she is at the colleague's breakfast.
 */
const SAFE = ['scene1/规则', '人影', '包', '喷雾', 'scene4/手机', '右路', '铁钳', '猫', '路牌', '路障', '小巷'];

test.each([
  [1, '搭车1', 1.5, false],
  [1, '搭车2', 3.5, false],
  [2, '回头1', 1.5, true],
  [2, '回头2', 1.5, true],
  [4, '左路', 1.5, false],
  [6, '垃圾桶', 1.5, true],
  [7, '饭盒', 4.5, true],
  [10, '男友', 1.5, false],
])('after %i safe taps it ends with "%s"', async (steps, trap, seconds, eaten) => {
  expectTrap(await night(315, ...SAFE.slice(0, steps)), trap, seconds, eaten);
});

test('the countdown waits behind the hint, and runs out under the rules, which can be read to the end', async () => {
  const story = await night(315, ...SAFE.slice(0, 8));
  awaited(story.level, '路牌');
  readHint();
  touch(story.level, 'gzBtn');
  expectAfter(story, 11.45, 'restart');
  expect(story.level.alertTX?.active).toBe(true);
  // One beat comes at once and one after each second, so eleven beats mean ten seconds counted.
  expect(story.log.filter((sound) => sound === '心跳声')).toHaveLength(11);
});

test('a finger that moves the scene takes no road', async () => {
  const { level } = await night(315, ...SAFE.slice(0, 4));
  const road = awaited(level, '左路');
  // A move of 40 is beyond the 20 that the script allows for a tap.
  swipe(road, 0, 40);
  expect(level.busy).toBe(false);
  touch(level, road);
  expect(level.busy).toBe(true);
});

test('the boyfriend cannot undo the way home', async () => {
  const { level, events } = await night(315, ...SAFE);
  touch(level, '男友');
  run(3);
  expect(events).toEqual(['open gamesucess']);
});
