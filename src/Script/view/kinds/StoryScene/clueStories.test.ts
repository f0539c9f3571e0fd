/*
 * Plays levels of clue stories and checks how long a chapter lasts after its last find, and what a
 * tap at a chosen point finds.
 */
import { expect, test } from 'vitest';
import type { ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import type { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { dared, solve } from '#test/kinds/stories.ts';
import { beside, finger, play, run, touch } from '#test/playing.ts';
import { until } from '#test/waiting.ts';

test.each([
  [320, [2.5, 2.5, 2.5, 4, 3], '线索:5/5'],
  [324, [3.5, 3.5, 3.5, 3.5, 3], '线索：3/3'],
])('the chapters of story %d follow each other in their own time', async (id, waits, counted) => {
  const { level, events } = await play<ClueStory>(id);
  for (const [i, seconds] of waits.entries()) {
    run(0.6);
    solve(level);
    // The last chapter is followed by no higher number, so there the event of the win ends the
    // wait.
    expect(Math.abs(until(() => level.chapter > i + 1 || events.length > 0) - seconds)).toBeLessThan(0.15);
  }
  expect([events, level.counter?.text]).toEqual([['open gamesucess'], counted]);
});

test('a look is found wherever somebody is touched: by her bottle of vinegar, too', async () => {
  const { level } = await play<ClueStory>(320);
  run(0.6);
  solve(level);
  // The first chapter gives way after 2.5 seconds, so 2.6 lands in the second, where names must be
  // given before anything can be found.
  run(2.6);
  for (const role of ['男职员', '女领导', '女老板']) touch(level, `roleProp/${role}`, role);
  finger(beside(level.part('女领导'), -90, -126));
  expect([level.answerCount, level.part('上司吃醋的表情X/Circle').active]).toEqual([1, true]);
});

test.each([
  [316, '阴笑'],
  [323, 'mask9'],
  [323, 'mask11'],
])('in %d a tap on the very corner of %s finds what is under it', async (id, cover) => {
  const { level, log } = await dared<FindScene>(id, 0.7);
  const node = level.part(cover);
  // 8 units inside the right and the lower edge.
  touch(level, node.toWorld({ x: node.width / 2 - 8, y: 8 - node.height / 2 }));
  expect([level.answerCount, log.includes('错误')]).toEqual([1, false]);
});
