/*
 * Plays the level through simulated touches and checks the limits the script sets: how far a pull
 * or swipe must go, what the alarm does, and how the bought extra changes the frog's scene. Each
 * test enters a fresh level, then lets time run before it looks.
 */
import { expect, test, vi } from 'vitest';
import { Sprite } from '#engine';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import type { Level_296 } from '#script/view/levels/level296/script.ts';
import { act, finger, ready, run, swipe, touch } from '#test/playing.ts';
import { expectAfter } from '#test/waiting.ts';

const enter = () => ready<Level_296>(296, 1);

test('the alarm clock begins the level anew', async () => {
  const played = await enter();
  swipe(played.level.part('闹钟'), 25); // the view moves
  // Longer than the 3 seconds allowed for a restart below, so a ring set off by the swipe would
  // show up here.
  run(3.5);
  expect(played.events).toEqual([]);
  touch(played.level, '闹钟');
  expectAfter(played, 3, 'restart');
});

test.each([
  ['the rope', '绳子', [0, -90], [0, -91], '探照灯/光'],
  ['the window', '窗户', [100, 0], [101, 0], '窗户/开'],
] as const)('%s gives way beyond its mark', async (_, part, short, enough, shows) => {
  const { level } = await enter();
  const after = ([dx, dy]: readonly [number, number]): boolean => {
    swipe(level.part(part), dx, dy);
    run(0.4);
    return level.part(shows).active;
  };
  // The short swipe comes first, on the same level: it must change nothing and leave the part
  // usable.
  expect([after(short), after(enough)]).toEqual([false, true]);
});

test('the rope goes by where the finger began, however far it was pulled in between', async () => {
  const { level } = await enter();
  const { x, y } = level.part('绳子').toWorld();
  finger({ x, y }, { x, y: y - 200 }, { x, y: y - 120 });
  run(0.3);
  // The pull is capped at 100: the rope goes from 877 to 777, the lamp twice as far, from 977 to
  // 777.
  expect([level.part('探照灯/光').active, level.part('绳子').y, level.part('探照灯').y]).toEqual([true, 777, 777]);
});

test.each([
  [false, 5],
  [true, 9],
])('with the video watched (%s) the frog takes %i seconds, and fills an eighth', async (watched, seconds) => {
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => done(watched));
  const { level } = await enter();
  act(level, 'caidanBtn', 0.2, 'alertCD/btn');
  expect(level.alertCD.active).toBe(!watched);
  level.alertCD.active = false;
  act(level, ['青蛙', '鱼缸'], seconds - 0.3);
  // Just before the scene's end nothing is counted yet; half a second later the count and the
  // bar's 0.2 seconds are done.
  expect(level.count).toBe(0);
  run(0.5);
  expect(level.part('进度条/值').need(Sprite).fill).toBe(1 / 8);
});
