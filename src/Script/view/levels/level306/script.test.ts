/*
 * Plays the level with timed presses and checks how the second visit ends, how long the chain may
 * wait and how clues are counted. Each course mixes waits in seconds, names to press and whole
 * clue sets.
 */
import { expect, test } from 'vitest';
import { cat, inCorridor, wife } from '#script/view/levels/level306/data.ts';
import type { Level_306 } from '#script/view/levels/level306/script.ts';
import { type Course, dared, go } from '#test/kinds/stories.ts';
import { readHint } from '#test/playing.ts';
import { expectAfter } from '#test/waiting.ts';

const toCat: Course = [1, '门', 1.1, inCorridor, 7.3, wife, 4, 'ChooseBtn/没看见', 10, cat, 3];

// Her parting line takes 1.2 seconds and his thought 3, so the chance closes about 4.2 seconds
// after the answer: 4.05 is in time and 4.3 is too late.
test.each<[string, Course, number, string]>([
  ['she is told that he saw', ['ChooseBtn/看见', 9, '关门'], 4.9, 'restart'],
  ['the chain comes too late', ['ChooseBtn/没看见', 4.3, '防盗栓'], 5.5, 'restart'],
  ['the chain comes just in time', ['ChooseBtn/没看见', 4.05, '防盗栓'], 3, 'open gamesucess'],
  ['the finger that points at it is pressed', ['ChooseBtn/没看见', 2, '防盗栓/手'], 3, 'open gamesucess'],
])('%s', async (_, steps, after, end) => {
  const story = await dared<Level_306>(306, 0.35);
  go(story.level, ...toCat, ...steps);
  expectAfter(story, after, end);
});

test('the chain can wait until he has read the hint', async () => {
  const story = await dared<Level_306>(306, 0.35);
  go(story.level, ...toCat, 'ChooseBtn/没看见', 2);
  readHint();
  go(story.level, '防盗栓');
  expectAfter(story, 3, 'open gamesucess');
});

// 污渍 is pressed while the line for 美甲 still plays and is ignored. After 1.6 seconds the 1.5-second
// line is over, yet pressing 美甲 again leaves the count at 1.
test('a clue counts once, and not while she speaks', async () => {
  const { level } = await dared<Level_306>(306, 0.35);
  go(level, 1, '门', 1.1, inCorridor, 7.3, '美甲', '污渍', 1.6, '美甲');
  expect([level.answerCount, level.locked, level.part('美甲/圈').shown]).toEqual([1, false, true]);
  go(level, '金色头发');
  expect(level.answerCount).toBe(2);
});
