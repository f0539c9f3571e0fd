import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, run, shown, swipe, touch } from '#test/playing.ts';

test('the wing must come nearer to the great bird than 100, or it goes back', async () => {
  const { level } = await ready<FindPicture>(201);
  const state = () => level.showImg.children.map(({ active, x, y }) => [active, Math.round(x), Math.round(y)]);
  const before = state();
  touch(level, '鸡翅', beside(level.part('金翅大鹏'), 101));
  expect(state()).toEqual(before);
  touch(level, '鸡翅', beside(level.part('金翅大鹏'), 99));
  expect(state()).not.toEqual(before);
});

test('the cloud is pushed to the left for 300 in one go', async () => {
  const { level } = await ready<FindPicture>(201);
  level.viewport.pan(0, -200); // down to it
  const seen = [299, 299, 301].flatMap((way) => {
    swipe(level.part('小白龙云'), -way);
    run(0.6);
    return shown(level, '小白龙');
  });
  expect(seen).toEqual([false, false, true]);
});

test('hasty taps each bring a pang, and the child is born once', async () => {
  const { level, log } = await ready<FindPicture>(201);
  for (let i = 0; i < 4; i++) touch(level, '孕妇');
  run(3.5);
  touch(level, '孕妇');
  expect(log).toEqual([...Array(4).fill('点击第一下'), '哪吒出生']);
  expect([level.part('孕妇').scale, ...shown(level, '哪吒')]).toEqual([1, true]);
});
