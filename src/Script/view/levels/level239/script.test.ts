import { expect, test } from 'vitest';
import { enter, expectCaught } from '#test/kinds/rooms.ts';
import { beside, finger, run } from '#test/playing.ts';

test.each([
  ['', 0, '拖雨伞'],
  ['', 0.99, '穿囚服'],
  ['酒>火盆', 0.99, '爆炸'],
])('"%s" (dice %f) is lost: %s', (moves, dice, chore) => expectCaught(239, moves, dice, chore));

test.each([
  ['电焊>窗户 铁棍>窗户 电焊>窗户', { 烧电焊: 0 }],
  ['酒>火盆 铁棍>窗户 电焊>窗户', { 爆炸: 1, 烧电焊: 1 }],
  ['酒>马桶 红薯>白素贞 对讲机>对讲机点 地图 地图>白素贞', { 冲酒罐: 0, 吃红薯: 0, 藏对讲机: 0, 收地图: 0 }],
  ['家书>火盆 铁棍>窗户 铁棍>酒 酒>马桶 电焊>窗户', { 烧家书: 1, 冲酒罐: 1, 烧电焊: 1 }],
])('%s counts as %j', async (moves, counts) => {
  expect((await enter(239, moves)).level.done).toMatchObject(counts);
});

test('the iron bar is gripped by its upper end, too, and breaks the jar', async () => {
  const { level, find } = await enter(239);
  find('铁棍');
  finger(beside(level.part('铁棍'), 70, 125), level.part('酒'));
  run(0.3);
  expect(level.part('酒/碎').shown).toBe(true);
});

test('a jar that has exploded breaks no more', async () => {
  const { log } = await enter(239, '酒>火盆 铁棍>酒');
  expect(log).toEqual(['爆炸']);
});
