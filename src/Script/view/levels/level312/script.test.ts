/*
 * Plays the level by taps and checks where wrong choices end it, how the clip can be used and how
 * long the attack leaves for a decision.
 */
import { expect, test } from 'vitest';
import { awaited, expectTrap, night } from '#test/kinds/nights.ts';
import { readHint, run, shown, swipe, touch } from '#test/playing.ts';
import { expectAfter } from '#test/waiting.ts';

/**
 * The winning taps in order. Tests take the first few to reach a stop: four lead to the attack,
 * six to the passenger with the card. 油门 occurs twice, for the jam and for the attack.
 */
const SAFE = ['scene2/规则', '油门', '路线牌', '按钮', '油门', '刹车', 'scene3/夹子', '手机'];

test.each([
  [1, '停车等待', 4.5],
  [2, '5站', 3.5],
  [2, '不知道', 3.5],
  [3, '车外/行李女', 1.5],
  [4, '后视镜', 2.5],
  [6, '车内/屁股女', 1.5],
  [7, 'scene2/开门', 1.5],
])('after %i safe taps it ends with "%s"', async (steps, trap, seconds) => {
  expectTrap(await night(312, ...SAFE.slice(0, steps)), trap, seconds, true);
});

// Six taps stop just before the clip is due, so the drag takes the place of the seventh.
test('the clip is used, too, when it is dragged to her card', async () => {
  const { level } = await night(312, ...SAFE.slice(0, 6));
  swipe(awaited(level, 'scene3/夹子'), 200, -100);
  expect(level.part('夹子A').active).toBe(true);
});

test('the countdown waits behind the hint, and runs out under the rules, which can be read to the end', async () => {
  const story = await night(312, ...SAFE.slice(0, 4));
  awaited(story.level, '后视镜');
  readHint();
  touch(story.level, 'gzBtn');
  expectAfter(story, 7.45, 'restart');
  expect(story.level.alertTX?.active).toBe(true);
  expect(story.log.filter((sound) => sound === '心跳声')).toHaveLength(5);
});

// With null nothing is tapped, and the scream has to go by itself.
test.each([
  ['油门', 0.3],
  ['后视镜', 0.3],
  [null, 5.3],
])('the scream can be read until the player has decided or has waited too long: %s', async (choice, seconds) => {
  const { level } = await night(312, ...SAFE.slice(0, 4));
  awaited(level, '后视镜');
  expect(shown(level, '后视镜/啊')).toEqual([true]);
  if (choice) touch(level, choice);
  run(seconds);
  expect(shown(level, '后视镜/啊')).toEqual([false]);
});
