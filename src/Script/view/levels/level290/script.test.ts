/*
 * Plays level 290 through simulated fingers and a stepped clock, and checks the scrolling, the
 * refused items and the fund. The tests that need the stream start from live(), which answers the
 * phone; from there carry and press trigger stunts, and run lets songs, lines and flights finish.
 * The expected num is the greeting's 1 plus one for each paid stunt.
 */
import { expect, test } from 'vitest';
import { carry, press } from '#test/kinds/items.ts';
import { act, finger, ready, run, untilUnlocked } from '#test/playing.ts';
import type { Level_290 } from './script.ts';

async function live() {
  const played = await ready<Level_290>(290);
  press(played.level, '手机');
  act(played.level, '手机特写', 6.9);
  return played;
}

// At x 670 the view stays put and at 700 it moves by 20. Nine more moves near the edge would add
// up to far more than 225, so the last value shows the limit.
test('an item at the edge of the screen takes the view along, as far as the scene goes', async () => {
  const { level } = await live();
  level.content.x = 0;
  const corn = level.part('移动玉米');
  const { y } = corn.toWorld();
  finger(corn, { x: 670, y });
  expect(level.content.x).toBe(0);
  finger(corn, { x: 700, y });
  expect(level.content.x).toBeCloseTo(-20);
  finger(corn, ...Array.from({ length: 9 }, (_, i) => ({ x: 749 - i, y })));
  expect(level.content.x).toBe(-225);
});

test('the view is pulled from anywhere, also from the arrow that says that there is more', async () => {
  const { level } = await ready<Level_290>(290);
  untilUnlocked();
  const arrow = level.part('右边');
  expect(arrow.shown).toBe(true);
  finger(arrow, { x: 600, y: 667 }, { x: 500, y: 667 });
  expect(level.content.x).toBeLessThan(-150);
});

// At num 1 the board and the shovel are too early, and the drill carries no corn yet. A refused
// item stays visible and returns to its old x.
test.each(['移动电钻', '移动靶子', '移动铁铲'])('the streamer has no use yet for the %s', async (name) => {
  const { level } = await live();
  const item = level.part(name);
  const { x } = item;
  carry(level, name, '主播', 7);
  expect([level.num, item.active, item.x]).toEqual([1, true, x]);
});

test('the whole stone knocks the streamer out', async () => {
  const { level, events, log } = await live();
  carry(level, '移动石头', '主播', 5.5);
  expect([events, log.at(-2)]).toEqual([['restart'], '惨叫']);
});

// Greeting 1, corn 2, digging 3, then two darts make 5. After the digging song the boy must aim
// again, not idle, or the presses would throw nothing.
test('the boy can still throw his darts when he has dug in between', async () => {
  const { level } = await live();
  carry(level, '移动玉米', '主播', 4);
  carry(level, '移动靶子', '主播', 3);
  carry(level, '移动铁铲', '点击男小孩', 6);
  for (let i = 0; i < 2; i++) {
    press(level, '男小孩');
    run(3);
  }
  expect([level.num, level.part('主播').active]).toEqual([5, true]);
});

test('once he has the whole stone, nothing keeps it from his head', async () => {
  const { level, events } = await live();
  carry(level, '移动玉米', '主播', 4);
  carry(level, '移动石头', '主播', 0);
  carry(level, '移动靶子', '主播', 7);
  expect(events).toEqual(['restart']);
});

test('however fast the boy is tapped, he throws one dart after the other', async () => {
  const { level } = await live();
  carry(level, '移动玉米', '主播', 4);
  carry(level, '移动靶子', '主播', 2.2);
  for (let taps = 0; taps < 60; taps++) {
    press(level, '男小孩');
    run(0.22);
  }
  expect([level.num, level.mCurFBNum, level.part('主播').active]).toEqual([4, 2, true]);
});

test('to shake his head takes a pull to either side', async () => {
  const { level } = await live();
  const head = level.part('移动头');
  const { x, y } = head.toWorld();
  const pull = (...ways: number[]): number => {
    finger(head, ...ways.map((way) => ({ x: x + way, y })));
    run(7);
    return level.num;
  };
  // The first pull reaches one side and pays nothing, so num stays 1; the second passes 60 on both
  // sides in one hold.
  expect([pull(70), pull(70, -70)]).toEqual([1, 2]);
});
