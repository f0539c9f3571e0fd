/*
 * Plays level 5 from the first tile to the branch, trying the wrong move before the right one: a
 * tile out of turn, a piece too early, a swipe or a pull that is too short.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import type { level5 } from '#script/view/levels/level5/script.ts';
import { beside, finger, play, run, swipe, untilUnlocked } from '#test/playing.ts';

test('the spring poem takes only what is due, in the way that is due', async () => {
  const { level, log } = await play<level5>(5);
  const part = (name: string): Node => level.bgNode.child(name);
  const put = (characters: string): void => {
    for (const character of characters) {
      untilUnlocked();
      swipe(level.textConent.child(character), 0, 300);
    }
  };
  const { y } = level.textConent.child('日');
  // 日 comes two stages early and is sent back to its place; 三 and 人 are taken.
  put('日三人');
  expect(level.textConent.child('日')).toMatchObject({ y, active: true });
  finger(part('春1'), part('春'));
  expect(part('春1').y).not.toBe(part('春').y);
  put('日');
  untilUnlocked();
  for (const name of ['春1', '春2']) finger(part(name), part('春'));
  put('民');
  expect(log).not.toContain('噢，好家伙');
  put('目夕卜');
  expect(part('眠1').active).toBe(true);
  untilUnlocked();
  // 140 is short of the 150 that a swipe needs; 160 is enough.
  swipe(part('处Touch'), 140, 0);
  expect(log).not.toContain('处对象？');
  swipe(part('处Touch'), 160, 0);
  run(0.6);
  put('耳门鸟');
  finger(part('鸟'));
  run(3);
  put('腋');
  untilUnlocked();
  for (const [name, dx] of [
    ['月', -160],
    ['夜', 160],
  ] as const)
    finger(beside(part(name), 0, -60), beside(part(name), dx, -60));
  swipe(part('毛'), 0, -45);
  run(1);
  expect(log).not.toContain('哎呦');
  swipe(part('毛'), 0, -55);
  // The hair takes 0.6 s, the pause 1.5 and the flight of 月 2: the branch listens from 4.1 s on.
  run(4.3);
  expect(log).toContain('哎呦');
  untilUnlocked();
  // Three taps without a pause fall into one shake and count once, so no blossoms drop.
  for (let tap = 0; tap < 3; tap++) finger(part('树枝'));
  run(2);
  expect(log).not.toContain('花落知多少');
});
