/*
 * Plays the level on simulated time and checks its endings and its refusals. Each case enters the
 * washroom through inside(), does one thing and then looks at the events or at the lock. The
 * seconds are sums of the script's own delays, so a changed skit needs changed numbers here.
 */
import { expect, test } from 'vitest';
import type { Level_300 } from '#script/view/levels/level300/script.ts';
import { act, type Played, ready, run, type Step, swipe, touch } from '#test/playing.ts';
import { expectAfter } from '#test/waiting.ts';

/** In the washroom. */
async function inside(): Promise<Played<Level_300>> {
  // The script wires the first tap after 1 second and the washroom 0.5 seconds after that tap,
  // hence the two numbers.
  const played = await ready<Level_300>(300, 1);
  act(played.level, '背景', 0.5);
  return played;
}

// 0.2 of waiting, five legs of 0.2, 3 until the restart is called and its 2 seconds make 6.2.
test('the rocket begins the level anew', async () => {
  const played = await inside();
  touch(played.level, 'propBox/窜天猴', '点击门2');
  expectAfter(played, 6.2, 'restart');
});

test('who moves the view by the newspaper does not open it', async () => {
  const { level } = await inside();
  swipe(level.part('报纸'), 60);
  expect(level.busy).toBe(false);
  touch(level, '报纸');
  expect(level.busy).toBe(true);
});

// The door needs 2.5 seconds: 0.5 to open and 2 of grumbling, during which the level is locked.
// The skit calls for the restart at 6, and the event is expected at 7.
test('the massage gun begins the level anew', async () => {
  const played = await inside();
  act(played.level, '点击门1', 2.5);
  touch(played.level, 'propBox/筋膜枪', '点击美女');
  expectAfter(played, 7, 'restart');
});

// A refused prop must leave the level unlocked, since spending one would have locked it.
test.each<[string, Step, string]>([
  ['the mouse needs the landlady', ['propBox/老鼠', '点击门2'], '老鼠'],
  ['the cable cannot be cut behind its door', ['propBox/剪刀', '电线/电线1'], '电线/剪刀1'],
])('%s', async (_, step, absent) => {
  const { level } = await inside();
  act(level, step, 0.1);
  expect([level.part(absent).active, level.locked]).toEqual([false, false]);
});

// Holding for less than a second winds nothing, and exactly 100 is still too little. The run of
// 8.2 covers 3 seconds of racing clock, 4 of farewell and the win.
test.each([
  [0.5, 200, []],
  [1.1, 100, []],
  [1.1, 101, ['open gamesucess']],
])('the watch held for %f seconds and wound by %i', async (held, way, outcome) => {
  const { level, events } = await inside();
  swipe(level.part('长按电子表'), 0, way, held);
  run(8.2);
  expect(events).toEqual(outcome);
});
