import { expect, test } from 'vitest';
import { Label } from '#engine';
import type { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { night, TOP, tapInTurn } from '#test/kinds/nights.ts';
import { finger, type Played, run, shown, touch } from '#test/playing.ts';
import { until } from '#test/waiting.ts';

/** The right thing to do, customer by customer. */
const SHIFT = [['二维码', '点击商品'], ['凳子'], ['柜门', '离开'], ['点击扫码'], ['扫码枪'], ['电话']];

/** The night shift after so many customers. */
async function nightShift(served: number): Promise<Played<StoryScene>> {
  const story = await night(303, '黄皮纸');
  run(0.5);
  finger(TOP);
  tapInTurn(story.level, ...SHIFT.slice(0, served).flat());
  return story;
}

test('her goods answer only after the code, and then they say so', async () => {
  const { level, log } = await nightShift(0);
  run(6);
  touch(level, '点击商品');
  expect([level.part('点击商品').active, level.part('点击商品/提示').active]).toEqual([true, false]);
  touch(level, '二维码');
  run(1.1);
  expect([log.at(-1), level.part('点击商品/提示').active]).toEqual(['我手机没电了。', true]);
});

test('the stool can be pulled to the boy', async () => {
  const { level } = await nightShift(1);
  run(10);
  touch(level, '凳子', '小孩');
  run(0.1);
  expect([level.part('搬凳子').active, level.busy]).toEqual([true, true]);
});

test('each knock is seen, too, until the player hides', async () => {
  const { level, log } = await nightShift(2);
  for (const _ of [1, 2]) {
    log.length = 0;
    until(() => log.includes('敲门'));
    expect(shown(level, '咚咚')).toEqual([true]);
    run(1.2);
    expect(shown(level, '咚咚')).toEqual([false]);
  }
  until(() => level.part('咚咚').shown);
  touch(level, '柜门');
  run(0.1);
  expect(shown(level, '咚咚')).toEqual([false]);
});

test('the intruder is gone before the cupboard can be left', async () => {
  const { level } = await nightShift(2);
  tapInTurn(level, '柜门');
  run(8.4);
  expect([level.part('男人/人').shown, level.part('离开').shown]).toEqual([false, true]);
});

test.each([
  [0, '点击钱'],
  [1, '玩具车'],
  [2, '仓库门'],
  [2, '下班'],
  [3, '选择1'],
  [3, '选择2'],
  [4, '二维码'],
  [4, '点击二维码'],
  [6, '下班'],
])('after %i customers the night ends with "%s"', async (served, trap) => {
  const { level, events } = await nightShift(served);
  tapInTurn(level, trap);
  run(2);
  expect(events).toEqual([]);
  run(4);
  expect(events).toEqual(['restart']);
  expect(level.part('alertSB/工牌/原因').need(Label).text).not.toBe('');
});
