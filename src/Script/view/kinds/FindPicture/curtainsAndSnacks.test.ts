/** The poet's curtain and tablet, the comic, the lighthouse, the slaps and the pedlar's three recipes. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { swipe } from '#test/finds.ts';
import { finger, play, run, touch } from '#test/playing.ts';

/**
 * The fifth of a second passes before a test touches anything, so the times in the tests count
 * from after it.
 */
async function ready(id: number) {
  const played = await play<FindPicture>(id);
  run(0.2);
  return played;
}

test('112: the curtain opens 3.5 s after the call', async () => {
  const { level, heard } = await ready(112);
  touch(level, '窗帘盖');
  // 3.4 s falls just short of the delay and 3.6 s just past it: together the two checks pin it
  // down to a tenth either side.
  run(3.4);
  expect(level.part('自动窗帘').active).toBe(false);
  run(0.2);
  expect([level.part('自动窗帘').active, heard.at(-1)]).toEqual([true, '打开窗帘']);
});

test('112: any release of the tablet opens the chat; it counts once, and closing is no miss', async () => {
  const { level } = await ready(112);
  const chat = level.showMask.child('聊天界面');
  // A way of 0 is a plain tap, one of 60 a swipe. The second round also shows that opening the
  // chat again adds no find.
  for (const way of [0, 60]) {
    swipe(level.part('平板').toWorld(), [way, 0]);
    run(0.3);
    expect(chat.active).toBe(true);
    finger(chat);
    run(0.3);
    expect(chat.active).toBe(false);
  }
  // A miss would have raised the flag even where it is free, so a flag still down tells that
  // closing the chat was not judged as one.
  expect([level.answerNum, level.gameStartFlag]).toEqual([1, false]);
});

test('114: the comic slides between its bag and x 180, and only there a tap finds it', async () => {
  const { level } = await ready(114);
  const comic = level.part('漫画书');
  const inBag = comic.x;
  // Neither this tap in the bag nor the swipe to the right may do anything. The 0 finds checked
  // after the swipe to the left cover all three touches.
  finger(comic);
  swipe(comic.toWorld(), [200, 0]);
  expect(comic.x).toBe(inBag);
  swipe(comic.toWorld(), [-200, 30]);
  expect([comic.x, level.answerNum]).toEqual([180, 0]);
  finger(comic);
  expect(level.answerNum).toBe(1);
});

test.each([
  [120, '灯塔', 2, '蝙蝠印记'],
  [124, '巴掌', 3, '牙套'],
])('%i: %s needs %i taps to show %s', async (id, prop, taps, answer) => {
  const { level } = await ready(id);
  // The answer must still be hidden before each tap, the last one included, so one that comes out
  // too early fails as well.
  for (let i = 0; i < taps; i++) {
    expect(level.part(answer).active).toBe(false);
    touch(level, prop);
  }
  expect(level.part(answer).active).toBe(true);
});

test.each([
  [[50], false],
  [[51], true],
  [[30, 30], false],
])('137: runs of %j moves at the peeler make crisps: %s', async (runs, made) => {
  const { level } = await ready(137);
  const [potato, peeler] = [level.part('土豆1'), level.part('削土豆点')];
  const [home, { x, y }] = [potato.toWorld(), peeler.toWorld()];
  // One finger does it all: it goes from home to the peeler, jitters there by one unit, and
  // returns after each run. 50 moves are too few and 51 enough, yet 30 and 30 are not, though they
  // make 60: the count does not carry over from one visit to the next.
  finger(home, ...runs.flatMap((moves) => [...Array.from({ length: moves }, (_, i) => ({ x: x + (i % 2), y })), home]));
  expect(level.part('薯片').active).toBe(made);
  expect(potato.toWorld()).toEqual(home);
});

test('137: sugar needs three hawthorns, and a fourth goes back', async () => {
  const { level } = await ready(137);
  const { x } = level.part('山楂4');
  // The sugar comes once too early, after two hawthorns, and must do nothing. The third hawthorn
  // then stays at x -586, while the fourth is back at the x read before. Only the sugar brought
  // after that makes the sweet.
  for (const thing of ['山楂1', '山楂2', '棒棒糖1', '山楂3', '山楂4']) touch(level, thing, '削土豆点');
  expect([level.part('冰糖葫芦').active, level.part('山楂3').x, level.part('山楂4').x]).toEqual([false, -586, x]);
  touch(level, '棒棒糖1', '削土豆点');
  expect(level.part('冰糖葫芦').active).toBe(true);
});
