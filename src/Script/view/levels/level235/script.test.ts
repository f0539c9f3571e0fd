/*
 * Plays level 235 from short move strings, in which `a>b` drags a onto b, and checks the chore
 * counts, the stockings' two looks and the lines spoken.
 */
import { expect, test } from 'vitest';
import type { Level_235 } from '#script/view/levels/level235/script.ts';
import { enter, expectCaught } from '#test/kinds/rooms.ts';
import { finger, run, shown } from '#test/playing.ts';

test.each([['', 0.9, '修床脚']])('"%s" (dice %f) is lost: %s', (moves, dice, chore) =>
  expectCaught(235, moves, dice, chore),
);

// The second row tries everything at the wrong moment: the drawer has just been shut and the
// cabinet was not opened, so both counts stay 0. In the last row the print is gone from sight with
// the closed door before the towel passes.
test.each([
  ['黄瓜>垃圾桶 香水>阿牛 香水>窗户', { 垃圾桶黄瓜: 1, 牛喷香水: 1, 扔香水: 1 }],
  ['抽屉 黑丝 袜子>抽屉 浴巾>柜子 吸尘器>毛1', { 收丝袜: 0, 收浴巾: 0, 吸毛: 0 }],
  ['浴巾>柜子/关/手印 柜子 浴巾>柜子', { 擦手印: 1, 收浴巾: 1 }],
  ['柜子 浴巾>柜子', { 收浴巾: 1, 擦手印: 0 }],
])('%s counts as %j', async (moves, counts) => {
  expect((await enter(235, moves)).level.done).toMatchObject(counts);
});

test('the stockings are caught in the drawer when it shuts, and free when it opens', async () => {
  const { level, find } = await enter<Level_235>(235);
  const { x, y } = find('抽屉');
  const looks = [1, 2].map(() => {
    // The stockings are 115 wide and share the drawer's x, so 60 to the side is just past their
    // edge at 57.5 and the tap reaches the drawer.
    finger({ x: x + 60, y });
    run(0.3);
    return shown(level, '黑丝/关', '黑丝/开');
  });
  expect(looks).toEqual([[true, false], [false, true]]); // biome-ignore format: short
});

// Feeding him schedules his remark two seconds ahead; here the verdict starts before that.
test('a line that falls due after the verdict has begun is not said', async () => {
  const { level, log, verdict } = await enter<Level_235>(235, '黄瓜>阿牛/牛嘴');
  verdict();
  run(1.5);
  expect(log.at(-1)).toBe(level.chores.修床脚[1]);
});
