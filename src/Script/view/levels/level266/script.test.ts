/*
 * Tests the ways to lose level 266, the limits on stacks, the bubbles and the mattress. Moves are
 * written as text, with tool>target for a drag and a bare name for a tap.
 */
import { expect, test, vi } from 'vitest';
import { Label } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { Level_266 } from '#script/view/levels/level266/script.ts';
import { enter, expectCaught } from '#test/kinds/rooms.ts';
import { finger, run } from '#test/playing.ts';
import { MASSEUR, thanks } from './data.ts';

/**
 * The mark at the end lets a target follow directly, as in 一堆钱>墙裂.
 */
const MONEY = '一堆钱>';

// The second and third rows make the same moves, so only the dice decide which hiding place she
// names. In the first row no money lies in the opened places, and the unfinished pile is the
// reason.
test.each([
  [`锤子>墙裂 西瓜刀>拖鞋 ${MONEY}盲人按摩`, 0, '没有完成目标'],
  [`锤子>墙裂 ${MONEY}墙裂 ${MONEY}空调外机`, 0, '墙里藏钱'],
  [`锤子>墙裂 ${MONEY}墙裂 ${MONEY}空调外机`, 0.99, '空调外机藏钱'],
  [`西瓜刀>拖鞋1 ${MONEY}拖鞋1`, 0.99, '拖鞋藏钱'],
])('"%s" (dice %f) is lost: %s', (moves, dice, chore) => expectCaught(266, moves, dice, chore));

// The closed bed and floor take nothing, the unit takes two of three and the live stream five.
// That makes 7 used and leaves 8 of 15; the sixth spend only brings up notice 5.
test('what no place takes goes back onto the pile, and so do a third stack outside and a sixth spend', async () => {
  const outside = `${MONEY}空调外机 `.repeat(3);
  const gifts = `${MONEY}席梦思/直播打赏 `.repeat(5);
  const { level } = await enter<Level_266>(266, `${MONEY}钱床单 ${MONEY}暗格钱 ${outside}${gifts}${MONEY}游戏充值`);
  const left = level.part('席梦思/钱堆图').children.filter((stack) => stack.active);
  expect([level.pile.used, left.length]).toEqual([7, 8]);
  expect(level.node.child('otherView/group/游戏充值/5').shown).toBe(true);
});

test('a look at the live stream lets whoever speaks go on', async () => {
  const { level, tap, bubble } = await enter<Level_266>(266, '席梦思/直播打赏');
  finger({ x: 375, y: 1000 });
  run(0.3);
  level.say(level.part('席梦思/大哥'), thanks[0], 3);
  // Cleared here, so that only calls from the tap onwards count.
  const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound').mockClear();
  tap('席梦思/直播打赏');
  expect([level.otherView.shown, bubble()]).toEqual([true, thanks[0]]);
  expect(stop).not.toHaveBeenCalled();
  level.NowCheck();
  expect(level.wuDaLang.zIndex).toBeGreaterThanOrEqual(level.otherView.zIndex); // she comes in before the page
});

test('the masseur has his three seconds, whoever speaks meanwhile', async () => {
  const { level } = await enter<Level_266>(266, `${MONEY}盲人按摩 ${MONEY}席梦思/直播打赏`);
  const said = () => level.node.children.filter(({ name, active }) => name === 'speakItem' && active);
  const lines = () => said().map((bubble) => bubble.all(Label)[0]?.text);
  expect(lines()).toEqual([MASSEUR, thanks[0]]);
  // His time runs from his own start, so he falls silent first.
  run(1);
  expect(lines()).toEqual([thanks[0]]);
});

// A swipe must go right by more than 100, and then the mattress moves a fixed 300, however long
// the swipe was.
test.each([
  [100, 0],
  [101, 300],
  [-150, 0],
])('a swipe of %i px moves the mattress, and the pile with it, by %i', async (way, moved) => {
  const { level, swipe } = await enter<Level_266>(266);
  const places = () => ['席梦思', '一堆钱'].map((name) => level.part(name).x);
  const before = places();
  swipe('席梦思', way);
  run(0.4);
  expect(places()).toEqual(before.map((x) => x + moved));
});

test('a mattress with a stack under it shuts for good', async () => {
  const { level, drag, swipe } = await enter<Level_266>(266);
  const { x } = level.part('席梦思');
  // The second round repeats the first and must change nothing: the mattress no longer opens, so
  // the stack finds no place.
  for (const _ of [1, 2]) {
    swipe('席梦思', 150);
    run(0.4);
    drag('一堆钱', '钱床单');
    run(1);
  }
  expect([level.part('席梦思').x, level.pile.used]).toEqual([x, 1]);
});
