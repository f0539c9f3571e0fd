import { expect, test } from 'vitest';
import { game } from '#engine';
import { chores } from '#script/view/levels/level228/data.ts';
import type { Level_228 } from '#script/view/levels/level228/script.ts';
import { asides } from '#script/view/levels/level235/data.ts';
import type { Level_235 } from '#script/view/levels/level235/script.ts';
import type { Level_266 } from '#script/view/levels/level266/script.ts';
import { enter } from '#test/kinds/rooms.ts';
import { finger, run } from '#test/playing.ts';

const room = () => enter<Level_228>(228);
const said = (text = ''): string => text.replaceAll('\n', '');

test('when the time is up he comes at once', async () => {
  const { level, tap, bubble, told } = await room();
  run(3);
  expect(level.timeDie).toBe(999);
  tap('窗户');
  level.timeDie = 1;
  run(1.5);
  expect([level.timeDie, said(bubble()), told]).toEqual([0, chores.烧纸团[1], []]);
});

test('of two things under the finger the list decides, whichever is drawn in front', async () => {
  const { level, find } = await room();
  const [first, second] = [level.part('纸团1'), level.part('纸团2')];
  second.setPosition(first.x, first.y);
  const { x, y } = find('纸团1');
  for (const [picks, front] of [['first', second], ['last', first]] as const) {
    Object.assign(level, { picks });
    front.siblingIndex = -1;
    game.world.touches.down(x, y);
    expect([first.scale, second.scale]).toEqual(picks === 'first' ? [2, 1] : [1, 2]);
    game.world.touches.up(x, y);
    run(0.6);
  } // biome-ignore format: short
});

test.each([
  [14, true],
  [15, false],
])('a fixed thing is out of reach for a moment after a touch of %i px', async (way, opens) => {
  const { level, find, tap } = await room();
  const open = level.part('抽屉/开');
  const { x, y } = find('抽屉');
  finger({ x, y }, { x: x + way, y });
  expect(open.active).toBe(opens);
  run(0.3);
  tap('抽屉');
  expect(open.active).toBe(opens);
  run(0.3);
  tap('抽屉');
  expect(open.active).toBe(!opens);
});

test('a thing that still flies home is carried by a finger that came down on it meanwhile', async () => {
  const { level, find, swipe } = await room();
  const pin = level.part('金簪子');
  const home = find('金簪子');
  swipe('金簪子', 0, 20);
  game.world.touches.down(home.x, home.y);
  run(0.6);
  game.world.touches.move(home.x, home.y + 50);
  run(0.1);
  expect(Math.round(pin.toWorld().y - home.y)).toBe(50);
});

test('at the edge the room moves on under what is carried, until he is home', async () => {
  const { level, find } = await room();
  const { x, y } = find('金簪子');
  const before = level.showImg.x;
  game.world.touches.down(x, y);
  game.world.touches.move(40, y);
  run(0.5);
  expect(level.showImg.x).toBeGreaterThan(before + 150);
  expect(level.part('金簪子').toWorld().x).toBeCloseTo(40);
  level.NowCheck();
  const last = level.showImg.x;
  run(0.3);
  expect([level.showImg.x, level.part('金簪子').scale]).toEqual([last, 1]);
});

test.each([
  [750, false],
  [1000, true],
])('on a screen %i wide the whole room shows: %s', async (width, whole) => {
  const { level } = await enter(235);
  game.world.resize(width, 1334);
  run(0.2);
  const { showImg, showMask } = level;
  expect(showImg.height * showImg.scale).toBeCloseTo(showMask.height);
  expect(showImg.width * showImg.scale <= showMask.width + 0.01).toBe(whole);
});

test.each([
  [231, '被子', 0],
  [231, '被子 被子', 1],
  [228, '纸团1>点火点 纸团2>点火点 纸团3>点火点', 0],
  [228, '纸团1>点火点 纸团2>点火点 纸团3>点火点 纸团4>点火点', 1],
  [266, '一堆钱>空调外机', 0],
  [266, '一堆钱>盲人按摩', 1],
])('level %i: after "%s" %i things gleam, and no longer than a moment', async (id, moves, times) => {
  const { level, tap, drag } = await enter(id);
  const gleams = () => level.showImg.children.filter(({ name, active }) => name === '闪光' && active).length;
  for (const move of moves.split(' ')) {
    const [thing, to] = move.split('>') as [string, string?];
    if (to) drag(thing, to);
    else tap(thing);
    run(0.6);
  }
  const seen = gleams();
  run(1);
  expect([seen, gleams()]).toEqual([times, 0]);
});

test.each([
  [228, '纸团1>垃圾桶', '他一倒垃圾就看见了，快捡出来！'],
  [231, '吹风机>床点', '被子还摊着呢，先叠起来'],
  [231, '场景点/破衣服>点火点', '别烧！还得拿它擦马桶呢'],
  [235, '柜子 浴巾>柜子', '先关上柜门，把手印擦掉'],
  [266, '一堆钱>空调外机', '一开空调就吹出来了，快拿走！'],
  [266, '一堆钱>拖鞋', '塞鞋里？一抬脚就露馅！'],
  [266, '一堆钱>搓衣板', '别碰它，膝盖疼！'],
  [278, '榴莲刀>榴莲 一堆化妆品>榴莲 上面榴莲>榴莲', '先别盖，里面还能塞！'],
  [231, '马桶', '脏成这样，得拿块破布擦'],
  [228, '金簪子>潘金莲', '这么贵的，他哪买得起？'],
  [231, '粉扑>马桶', '脏成这样，得拿块破布擦'],
  [235, '黑丝>阿牛', '丝袜挂住了，得先点一下'],
])('level %i: "%s" does not go unremarked', async (id, moves, line) => {
  expect((await enter(id, moves)).heard).toContain(line);
});

test('a towel that has wiped the door is not told that it is shut', async () => {
  const { heard, level } = await enter<Level_235>(235, '浴巾>柜子/关/手印');
  expect([level.done.擦手印, heard.includes(asides.柜子)]).toEqual([1, false]);
});

test('who picks something up near the side does not move the room', async () => {
  const { level, find } = await room();
  find('金簪子');
  level.viewport.pan(300, 0);
  const { x, y } = level.part('金簪子').toWorld();
  const before = level.showImg.x;
  game.world.touches.down(x, y);
  game.world.touches.move(x + 10, y + 40);
  run(0.5);
  expect(level.showImg.x).toBe(before);
  game.world.touches.move(x + 40, y + 40);
  run(0.5);
  expect(level.showImg.x).toBeLessThan(before - 150);
});

test('what was thrown away can be taken out again', async () => {
  const { level, tap } = await enter<Level_228>(228, '纸团1>垃圾桶 纸团2>垃圾桶');
  const full = () => level.part('垃圾桶/满').active;
  expect([level.done.纸团在垃圾桶, full()]).toEqual([2, true]);
  for (const left of [1, 0, 0]) {
    tap('垃圾桶');
    run(0.6);
    expect([level.done.纸团在垃圾桶, full()]).toEqual([left, left > 0]);
  }
  expect([level.part('纸团1').active, level.part('纸团2').active]).toEqual([true, true]);
});

test('what still flies into the bin is not lost when somebody reaches for it', async () => {
  const { level, drag, tap } = await enter<Level_235>(235);
  drag('黄瓜', '垃圾桶');
  for (let touch = 0; touch < 2; touch++) {
    tap('垃圾桶');
    run(1);
  }
  expect([level.done.垃圾桶黄瓜, level.part('黄瓜').active]).toEqual([0, true]);
});

test('what is pulled out of the bin goes where it is let go', async () => {
  const { level, drag } = await enter<Level_228>(228, '纸团1>垃圾桶');
  drag('垃圾桶', '点火点');
  run(0.6);
  expect([level.done.纸团在垃圾桶, level.done.烧纸团, level.part('纸团1').active]).toEqual([0, 1, false]);
});

test('a stack that would be found can be taken back', async () => {
  const { level, tap } = await enter<Level_266>(266, '一堆钱>空调外机 一堆钱>空调外机 西瓜刀>拖鞋 一堆钱>拖鞋');
  expect(level.pile.used).toBe(3);
  for (const seen of ['空调外机/1', '空调外机/1', '拖鞋/有钱']) {
    tap(seen);
    run(0.6);
  }
  expect([level.pile.used, level.pile.in('空调外机', '拖鞋'), level.part('拖鞋/开').active]).toEqual([0, 0, true]);
});

test('of the last few things she names one', async () => {
  const { level, finish, tap, bubble } = await room();
  finish();
  level.done.洗杯子 = 0;
  tap('潘金莲');
  expect(said(bubble())).toBe(`还有1样没收拾好！${chores.洗杯子[3]}`);
});

test('asked, she knows how much is left', async () => {
  const { tap, drag, bubble } = await enter(228);
  tap('潘金莲');
  expect(said(bubble())).toBe('还有10样没收拾好！');
  run(3);
  drag('金簪子', '抽屉');
  run(1);
  tap('潘金莲');
  expect(said(bubble())).toBe('还有9样没收拾好！');
});

test('a door that shuts for good under a finger stays shut', async () => {
  const { level, find } = await enter(278);
  const { x, y } = find('橱柜');
  game.world.touches.down(x, y);
  level.lock('橱柜');
  game.world.touches.up(x, y);
  run(0.3);
  expect(level.part('橱柜/开').active).toBe(false);
});

test('a bubble stays with whoever speaks when the room is pulled', async () => {
  const { level, tap } = await room();
  tap(level.tidier);
  run(0.3);
  const bubble = level.node.children.find((n) => n.name === 'speakItem' && n.active)!;
  const gap = bubble.x - level.part(level.tidier).toWorld().x;
  level.viewport.pan(-100, 0);
  expect(bubble.x - level.part(level.tidier).toWorld().x).toBeCloseTo(gap);
});
