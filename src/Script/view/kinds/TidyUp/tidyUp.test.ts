/*
 * Plays tidy-up levels through simulated touches and checks rules that they share: what a finger
 * picks up, when a part answers again, how the room scrolls and how the verdict ends a round. Each
 * test enters a room of its own, mixes touches with `run`, which lets game time pass, and then
 * reads nodes, `events` or `log`.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { chores } from '#script/view/levels/level228/data.ts';
import type { Level_228 } from '#script/view/levels/level228/script.ts';
import type { Level_235 } from '#script/view/levels/level235/script.ts';
import { enter } from '#test/kinds/rooms.ts';
import { finger, run } from '#test/playing.ts';

const room = () => enter<Level_228>(228);
const said = (text = ''): string => text.replaceAll('\n', '');

test('when the time is up he comes at once', async () => {
  const { level, tap, bubble, events } = await room();
  run(3);
  // Three seconds without a touch cost nothing; the tap below starts the clock, so that the 1 set
  // after it can run out.
  expect(level.timeDie).toBe(999);
  tap('窗户');
  level.timeDie = 1;
  run(1.5);
  expect([level.timeDie, said(bubble()), events]).toEqual([0, chores.烧纸团[1], []]);
});

test('of two things under the finger the list decides, whichever is drawn in front', async () => {
  const { level, find } = await room();
  const [first, second] = [level.part('纸团1'), level.part('纸团2')];
  second.setPosition(first.x, first.y);
  const { x, y } = find('纸团1');
  for (const [picks, front] of [['first', second], ['last', first]] as const) {
    Object.assign(level, { picks });
    // In front is each time the one that must lose, so drawing order alone can never give the
    // expected result.
    front.siblingIndex = -1;
    game.world.touches.down(x, y);
    expect([first.scale, second.scale]).toEqual(picks === 'first' ? [2, 1] : [1, 2]);
    game.world.touches.up(x, y);
    // The thing let go must be back in its place at scale 1 before the next round compares both
    // scales.
    run(0.6);
  } // biome-ignore format: short
});

// 14 px still count as a tap and open the drawer; 15 px are a pull and leave it shut.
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
  // Long enough for the flight home to end, so the 50 px below can come only from the finger.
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
  // He is called while the finger is still down at the edge: the room must stop, and scale 1 shows
  // that the pin was let go.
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
  // At 750 the window is 734 by 934, so a room of 2400 by 1500 becomes about 1494 wide and sticks
  // out.
  expect(showImg.width * showImg.scale <= showMask.width + 0.01).toBe(whole);
});

test('nobody says a word before the verdict, and a short one is not waited for', async () => {
  const { level, log, events, finish } = await enter<Level_235>(235, '黄瓜>柜子 浴巾>抽屉 阿牛 床脚');
  expect(log).toEqual([]);
  finish();
  // One chore is undone again, so that he has exactly one thing to remark on.
  level.done.处理黄瓜 = 0;
  level.NowCheck();
  run(2.1);
  expect([log, events]).toEqual([[level.chores.处理黄瓜[1]], []]);
  run(0.2);
  expect(events).toEqual(['restart']);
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
  const { level, drag } = await room();
  drag('杯子1', '潘金莲喝酒');
  run(0.3);
  level.viewport.pan(-100, 0); // she stands too near the screen's edge for the whole of it
  const bubble = level.node.children.find((n) => n.name === 'speakItem' && n.active)!;
  // Measured after the first pull, so the second must move bubble and speaker equally far.
  const gap = bubble.x - level.part('潘金莲').toWorld().x;
  level.viewport.pan(-100, 0);
  expect(bubble.x - level.part('潘金莲').toWorld().x).toBeCloseTo(gap);
});
