/*
 * Plays level 225 in a test scene: first single drops against the rules and their distances, then
 * a whole game against the clock.
 */
import { expect, test } from 'vitest';
import { greyScene } from '#test/kinds/loose.ts';
import { run } from '#test/playing.ts';

test.each([
  ['井井', '官棺材', 0, false],
  ['木树 墙墙', '木木乃伊', -60, false],
  ['月月', '木树', 240, true],
])('after %s: %s, %i beside it, stays: %s', async (before, move, dx, stays) => {
  const { drop, dropAll } = await greyScene(225);
  dropAll(before);
  expect(drop(move, dx)).toBe(stays);
});

// 月月 comes last and sets delayTime to 3, so the win is due after 1 + 3 + 8 = 12 seconds: absent at
// 11.8, there at 12.2.
test('it waits for its last line and plays its end before it is won', async () => {
  const { log, dropAll } = await greyScene(225);
  dropAll('火灯笼1 火灯笼2 耳对联1 关对联2 女女 木树 又树');
  dropAll('寸树 加十字架 木十字架 墙墙 木棺材 官棺材 木木乃伊 月月');
  run(11.8);
  expect(log).toContain('电视噪音');
  expect(log).not.toContain('open gamesucess');
  run(0.4);
  expect(log).toContain('open gamesucess');
});
