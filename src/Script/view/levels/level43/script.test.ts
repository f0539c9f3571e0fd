/*
 * Plays the level by touch to check the tries, the edge of the map window and the delay before the
 * win.
 */
import { expect, test } from 'vitest';
import { ready, run, touch } from '#test/playing.ts';
import type { Level_43 } from './script.ts';

/**
 * The bar is filled in the order of levelData.Answer, so one index serves both lists.
 */
const itemOf = (level: Level_43, name: string) => level.answerArray[level.levelData.Answer.indexOf(name)]!;

test('the sea costs nothing, and the third wrong island begins the level anew', async () => {
  const { level, events } = await ready<Level_43>(43);
  // The order counts, as each drop acts on the tries that the last one left; the first point lies
  // on no island and leaves all 3.
  const left = [level.showImg.toWorld({ x: 240, y: 0 }), '四川', '湖南', '广东'].map((place) => {
    touch(level, itemOf(level, '豆汁'), place);
    return level.failLabel?.text;
  });
  expect([left, events]).toEqual([['3', '2', '1', '0'], []]);
  run(0.5);
  expect(events).toEqual(['restart']);
});

test('an island that a zoomed map has pushed under the bar takes nothing', async () => {
  const { level } = await ready<Level_43>(43);
  level.viewport.zoom(0.4);
  touch(level, itemOf(level, '豆汁'), '湖南');
  expect(level.failLabel?.text).toBe('3');
});

// 豆汁 has an entry in LINES, which raises the delay to 4 s; 冻梨 has none and gets the minimum of 1
// s.
test.each([
  ['豆汁', '北京', 4],
  ['冻梨', '黑龙江', 1],
])('with %s as the last one in %s the win takes %i s', async (item, region, seconds) => {
  const { level, events } = await ready<Level_43>(43);
  // The next right drop is the tenth and wins.
  level.answerNum = 9;
  touch(level, itemOf(level, item), region);
  run(seconds - 0.1);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});
