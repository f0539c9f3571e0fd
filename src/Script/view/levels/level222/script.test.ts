/*
 * Plays the level through helpers: drop tries one character on a target, at an optional distance,
 * and tells whether it stayed, while run lets time pass. One test pins the rules for dropping, the
 * other the way from the cloud to the success screen.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import type { Level_222 } from '#script/view/levels/level222/script.ts';
import { greyScene } from '#test/kinds/loose.ts';
import { finger, run } from '#test/playing.ts';

test('a character stays only where it is missing, near enough, and when its turn has come', async () => {
  const { drop, log } = await greyScene(222);
  expect(drop('娇娇')).toBe(false); // there is no golden house yet
  expect(log).toEqual(['拖动弹回']);
  // The reach of 金 is 200, so 210 fails and 190 holds.
  expect(drop('金金屋藏娇', 210)).toBe(false);
  expect(drop('金金屋藏娇', 190)).toBe(true);
  // 娇 sets no reach of its own; 110 and 90 lie on either side of the default.
  expect(drop('娇娇', 110)).toBe(false);
  expect(drop('娇娇', 90)).toBe(true);
  expect(drop('鸟孤掌难鸣')).toBe(false);
  expect(drop('鸟闻鸡起舞')).toBe(true);
  expect(drop('鸟闻鸡起舞')).toBe(false); // one bird is enough for a rooster
  expect(drop('口孤掌难鸣')).toBe(false);
  expect(drop('又闻鸡起舞')).toBe(true);
  expect([drop('鸟孤掌难鸣'), drop('口孤掌难鸣')]).toEqual([true, true]);
  expect(drop('丘草木皆兵1', 90)).toBe(true); // the second place serves as well
  expect(drop('梅乌梅子酱')).toBe(false);
  expect(drop('乌乌云密布', -340)).toBe(true);
  expect(drop('梅乌梅子酱')).toBe(true);
});

test('the cloud goes to the left only, and the last idiom waits until the one before has ended', async () => {
  const { level, log, drop, dropAll } = await greyScene<Level_222>(222);
  const part = (name: string): Node => level.bgNode.child(name);
  dropAll('金金屋藏娇 娇娇 又闻鸡起舞 鸟闻鸡起舞 鸟孤掌难鸣 口孤掌难鸣 丘草木皆兵 八草木皆兵 乌乌云密布 梅乌梅子酱');
  run(9);
  const cloud = part('乌云');
  const push = (dx: number): void => {
    const { x, y } = cloud.toWorld();
    finger(cloud, { x: x + dx / 2, y }, { x: x + dx, y });
  };
  push(60);
  expect(cloud.x).toBe(232);
  // From 232 this leads to 150, not yet below the 100 at which the cloud leaves. The next push
  // ends at 90 and does it.
  push(-82);
  expect([cloud.x, part('重见天日').active]).toEqual([150, false]);
  push(-60);
  expect(part('重见天日').active).toBe(true);
  run(2);
  expect(drop('一one水千山')).toBe(true);
  run(6.5);
  expect([part('one水千山字').active, part('万水千山字').active]).toEqual([false, true]);
  // Success has to open between 10.9 and 11.2 seconds after the last drop.
  run(4.4);
  expect(log).not.toContain('open gamesucess');
  run(0.3);
  expect(log).toContain('open gamesucess');
});
