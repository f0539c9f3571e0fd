/*
 * A swipe of 30 that begins on a tappable thing must leave the changing part's height, its opacity
 * and the log as they were; a touch right after must alter at least one of them.
 */
import { expect, test } from 'vitest';
import type { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { ready, run, swipe, touch } from '#test/playing.ts';

test.each([
  [295, '手机'],
  [296, '闹钟'],
  [298, '点击望远镜', '箭头'],
  [304, '坐垫'],
])('in %i a pan that begins on %s is no tap on it', async (id, thing, changes = thing) => {
  const { level, dare, log } = await ready<StoryScene>(id);
  dare(true);
  run(3);
  const look = () => [level.part(changes).y, level.part(changes).opacity, log.length];
  const before = look();
  swipe(level.part(thing), 30);
  run(0.1);
  expect(look()).toEqual(before);
  touch(level, thing);
  run(0.1);
  expect(look()).not.toEqual(before);
});
