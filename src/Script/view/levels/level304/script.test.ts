/*
 * Plays the level through simulated touches and checks the count, the nodes and the events that
 * follow. Each test enters a fresh level; run() and the bare numbers in act() let time pass, so
 * that locks and fades end before the next touch. Swipe distances are half the slider's units: -76
 * arrives in the script as -152.
 */
import { expect, test } from 'vitest';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { Level_304 } from '#script/view/levels/level304/script.ts';
import { act, ready, run, swipe, touch } from '#test/playing.ts';
import { expectAfter } from '#test/waiting.ts';

const enter = () => ready<Level_304>(304, 1);

test('boarding too early begins the level anew', async () => {
  const played = await enter();
  // Wiping takes 2 seconds and counts once, far short of the 10 that please her.
  act(played.level, ['抹布', '脏东西'], 2);
  touch(played.level, 'submit');
  expectAfter(played, 3, 'restart');
});

test('a hand that reaches for the roll or the uniform too early takes what lies on it', async () => {
  const { level } = await enter();
  const left = (): string[] => ['醉汉2', '卷筒纸', '榴莲', '空姐服'].filter((part) => level.part(part).shown);
  swipe(level.part('醉汉'), 0, -100);
  act(level, 0.6, ['卷筒纸', '破窗'], 0.7, ['空姐服', '大妈'], 2);
  expect(left()).toEqual(['卷筒纸', '空姐服']);
  act(level, ['卷筒纸', '破窗'], 0.7, ['空姐服', '大妈'], 0.7);
  // Throwing him out, feeding the cleaner and patching the window make 3; putting on the uniform
  // is not counted.
  expect([left(), level.checkCount]).toEqual([[], 3]);
});

test('the drunkard gives way to a push of more than 75', async () => {
  const { level } = await enter();
  const after = (way: number): boolean => {
    swipe(level.part('醉汉'), 0, way);
    run(0.4);
    return level.part('醉汉2').active;
  };
  expect([after(-74), after(-76)]).toEqual([false, true]);
});

test('the cushion stays down only on glue', async () => {
  const { level } = await enter();
  const push = (way: number): number => {
    swipe(level.part('坐垫'), 0, way);
    run(0.7);
    return level.checkCount;
  };
  act(level, '坐垫', 0.5);
  expect(push(-330)).toBe(0);
  act(level, ['胶水502', '座位'], 1.7);
  // The glue has already counted 1. A push of -299 arrives as -598 and misses the limit of -600;
  // -301 arrives as -602 and mends the chair.
  expect([push(-299), push(-301)]).toEqual([1, 2]);
});

test('the licence closes when it is signed, and no tap beside it closes it before', async () => {
  const { level } = await enter();
  act(level, '机长证', 0.4, ['alertJZZ/bi', 'alertJZZ/my'], 1, { x: 375, y: 40 }, 2.2);
  expect([level.checkCount, level.alertJZZ.active]).toEqual([1, false]);
});

test('time that is bought fills the bar; time that is declined lets her board', async () => {
  const { level, events, dare } = await enter();
  level.timeDie = 0.1;
  run(0.2);
  expect([level.timeV.fill, level.timeS.x]).toEqual([0, -400]);
  dare(true);
  run(GlobalData.videoAddTime / 2);
  expect(level.timeV.fill).toBeCloseTo(0.5);
  // Half of the bought time was left, so this runs it out and brings up the second question.
  run(GlobalData.videoAddTime);
  dare(false);
  // Boarding restarts the level 2 seconds after the refusal, which this wait covers.
  run(3.2);
  expect(events).toEqual(['open gameconfirm', 'open gameconfirm', 'restart']);
});

test.each([
  [2, 500 + GlobalData.videoAddTime + 120, true],
  [3, 999_999, false],
])('a reward of kind %i fills the bar with %i seconds', async (kind, seconds, labelled) => {
  const { level } = await enter();
  level.timeDie = 500;
  level.VideoCallBack(true, kind);
  expect([level.timeDie, level.timeMax, level.timeLab.node.active]).toEqual([seconds, seconds, labelled]);
});

test('a video after she has boarded does not start the bar again', async () => {
  const { level } = await enter();
  act(level, 'submit', 'addTimeBtn');
  expect(level.timeDie).toBe(0);
});
