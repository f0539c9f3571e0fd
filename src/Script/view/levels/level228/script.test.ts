/*
 * Plays level 228 in code: each test enters the room, moves parts by name or sets the counters,
 * lets time pass with run and then reads done, the events and the nodes. finish puts the chores in
 * order at once, for tests that are about the check and not about the work.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import { chores, dishes, letters } from '#script/view/levels/level228/data.ts';
import type { Level_228 } from '#script/view/levels/level228/script.ts';
import { enter } from '#test/kinds/rooms.ts';
import { run } from '#test/playing.ts';

const room = () => enter<Level_228>(228);

/**
 * Takes the line breaks out of a bubble, so that it can be compared with the plain line in
 * data.ts.
 */
const said = (text = ''): string => text.replaceAll('\n', '');

// The event has to come between 1.9 and 2.1 seconds, and the restart called after it must add
// nothing to the list.
test('everything in order: the level is won two seconds after he was called', async () => {
  const { level, events, finish } = await room();
  finish();
  level.NowCheck();
  run(1.9);
  expect([events, level.wuDaLang.active]).toEqual([[], false]);
  run(0.2);
  level.restart();
  run(1);
  expect(events).toEqual(['open gamesucess']);
});

// One too few leaves a chore undone: six dishes become five. Where none is wanted, as with 纸团在垃圾桶,
// one is too many. The check is called twice, but he must speak once. For a line of 3.5 seconds
// nothing has happened at 3.7, and at 3.9 the level restarts.
test.each(Object.entries(chores))('he sees: %s', async (chore, [times, line, seconds]) => {
  const { level, log, events, finish, bubble } = await room();
  finish();
  const last = Object.keys(chores).at(-1) as keyof typeof chores;
  level.done[last] = 0; // the first one counts
  level.done[chore as keyof typeof chores] = times ? times - 1 : 1;
  level.NowCheck();
  level.NowCheck();
  run(0.5);
  expect([said(bubble()), log.filter((what) => what === line)]).toEqual([line, [line]]);
  run(seconds - 0.3);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual(['restart']);
});

// The first letter lies at -775, -325, already within the fire's box, so a tap is enough. The
// third lands where nothing takes it; its flight back lasts 0.5 seconds, so it is looked at after
// 0.8.
test('love letters belong into the fire, not into the bin', async () => {
  const { level, drag, tap } = await room();
  const [first, second, third] = letters as [string, string, string];
  tap(first); // it lies at the fire
  drag(second, '垃圾桶');
  drag(third, '马桶');
  const dropped = level.part(third).toWorld();
  run(0.3);
  expect([level.done.烧纸团, level.done.纸团在垃圾桶, level.part(second).active]).toEqual([1, 1, false]);
  run(0.5);
  expect(level.part(third).toWorld()).not.toEqual(dropped); // it has flown back
  drag(third, '点火点');
  expect(level.done.烧纸团).toBe(2);
});

// Wrong steps are tried before the right ones: the quilt not yet folded, the cabinet still shut,
// the dry quilt too early. The waits of 0.6 outlast the flight back of 0.5.
test('the wet quilt is folded twice and put into the open cabinet, then the dry one onto the bed', async () => {
  const { level, tap, drag } = await room();
  const { done } = level;
  const quilt = level.part('被子');
  drag('被子', '柜子');
  expect([quilt.child('铺开').active, done.收被子]).toEqual([true, 0]);
  run(0.6);
  tap('被子');
  tap('被子');
  drag('被子', '柜子');
  run(0.6);
  expect([quilt.child('叠好').active, done.收被子]).toEqual([true, 0]);
  tap('柜子');
  run(0.6);
  drag('干净被子', '床点');
  run(0.6);
  expect(done.铺被子).toBe(0);
  drag('被子', '柜子');
  run(0.6);
  expect(done.收被子).toBe(1);
  for (const open of [false, true]) {
    tap('柜子');
    run(0.6);
    expect([quilt.active, level.part('干净被子').active]).toEqual([open, open]);
  }
  drag('干净被子', '床点');
  run(0.6);
  expect([done.铺被子, quilt.active, level.part('干净被子').active]).toEqual([1, false, true]);
});

test('dishes are washed at the stove, and she has had enough', async () => {
  const { level, log, drag } = await room();
  drag('杯子1', '潘金莲喝酒');
  run(0.6);
  expect([log.at(-1), level.done.洗杯子]).toEqual(['再喝就醉了', 0]);
  for (const dish of dishes.flatMap(({ names }) => [...names])) drag(dish, '灶台');
  run(1.5);
  expect([level.done.洗碗, level.done.洗杯子]).toEqual([6, 2]);
  const places = dishes.flatMap(({ names }) => [...names]).map((dish) => level.part(dish));
  // Eight different rounded places mean that no dish has come to rest on the very spot of another.
  const spots = new Set(places.map((dish: Node) => `${Math.round(dish.x)} ${Math.round(dish.y)}`));
  expect([spots.size, places.every((dish) => dish.child('净').active)]).toEqual([8, true]);
});

// The window shuts by itself within 1.8 seconds and the shadow returns; after the shoe a tap no
// longer opens it.
test('who looks out of the window finds nobody, and his shoe drives him away', async () => {
  const { level, tap, drag } = await room();
  const shadow = level.part('窗户/西门庆/西门庆阴影');
  const { x } = shadow;
  tap('窗户');
  expect([level.part('窗户/开').active, shadow.x === x]).toEqual([true, false]);
  run(1.8);
  expect([level.part('窗户/开').active, shadow.x]).toEqual([false, x]);
  drag('场景点/鞋子', '窗户');
  run(1);
  tap('窗户');
  run(0.2);
  expect([level.done.丢鞋子, level.part('窗户/开').active, shadow.x > x + 200]).toEqual([1, false, true]);
});

test('the mop wipes under the finger, and stays at home when both spots are gone', async () => {
  const { level, drag } = await room();
  const mop = level.part('拖把');
  const home = mop.y;
  for (const name of ['拖把点', '拖把点1']) {
    run(0.6);
    drag('拖把', name);
  }
  run(0.6);
  // Both spots are gone and the mop is locked, so this drag must not move it.
  drag('拖把', '灶台');
  expect([level.done.拖地, mop.y]).toEqual([2, home]);
});
