/** Answers that come out when a brick, a card, a sleeve, a magnet or a pillow has been moved. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { swipe } from '#test/finds.ts';
import { play, run, touch } from '#test/playing.ts';

async function ready(id: number) {
  const played = await play<FindPicture>(id);
  run(0.3);
  return played;
}
const push = (level: FindPicture, name: string, dx: number): void => swipe(level.part(name).toWorld(), [dx, 0]);

test.each([
  [2, 250, { moved: false, brick: true, plan: false }],
  [3, 190, { moved: true, brick: true, plan: true }],
  [3, 210, { moved: true, brick: false, plan: true }],
])('151: after %i knocks the brick is pushed by %i', async (knocks, dx, after) => {
  const { level } = await ready(151);
  const brick = level.part('砖块');
  const { x } = brick;
  for (let i = 0; i < knocks; i++) touch(level, brick);
  push(level, '砖块', dx);
  expect({ moved: brick.x !== x, brick: brick.active, plan: level.part('蓝图').active }).toEqual(after);
});

test('153: the card opens the locker once, goes back, and counts only when tapped', async () => {
  const { level, heard } = await ready(153);
  const card = level.part('电子卡');
  const { x, y } = card;
  for (let i = 0; i < 2; i++) touch(level, card, '柜门');
  run(0.3);
  expect(heard).toEqual(['感应', '开门']);
  expect([card.x, card.y, level.answerNum, level.part('健身背包').active]).toEqual([x, y, 0, true]);
  touch(level, card);
  expect(level.answerNum).toBe(1);
});

test('168: the magnet counts only on the plate', async () => {
  const { level } = await ready(168);
  touch(level, 'U盘');
  expect(level.answerNum).toBe(0);
  touch(level, 'U盘', '盘子');
  expect(level.answerNum).toBe(0);
  touch(level, 'U盘');
  expect(level.answerNum).toBe(1);
});

test.each([
  [156, '袖子', [99], '青龙匕首', false],
  [156, '袖子', [101], '青龙匕首', true],
  [177, '枕头', [-51, -49, 80], '充电器', false],
  [177, '枕头', [-51, -51], '充电器', true],
])('%i: %s pushed by %j shows %s: %s', async (id, prop, pushes, answer, shows) => {
  const { level } = await ready(id);
  for (const dx of pushes) push(level, prop, dx);
  expect(level.part(answer).active).toBe(shows);
});
