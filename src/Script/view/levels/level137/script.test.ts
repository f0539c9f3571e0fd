/*
 * Plays the making of crisps and candied hawthorns with simulated touches, and checks that picking
 * up or tapping the tools costs no time. Each test readies a level of its own, so no strokes or
 * skewered berries carry over.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, finger, ready, touch } from '#test/playing.ts';

test.each([
  [[50], false],
  [[51], true],
  [[30, 30], false],
])('runs of %j moves at the peeler make crisps: %s', async (runs, made) => {
  const { level } = await ready<FindPicture>(137);
  const [potato, peeler] = [level.part('土豆1'), level.part('削土豆点')];
  const [home, { x, y }] = [potato.toWorld(), peeler.toWorld()];
  // The x flips by one so that each step is a real move near the peeler. Going home after a run is
  // a move far from it, which sets the count back, so 30 and 30 do not add up to 60.
  finger(home, ...runs.flatMap((moves) => [...Array.from({ length: moves }, (_, i) => ({ x: x + (i % 2), y })), home]));
  expect(level.part('薯片').active).toBe(made);
  expect(potato.toWorld()).toEqual(home);
});

test('sugar needs three hawthorns, and a fourth goes back', async () => {
  const { level } = await ready<FindPicture>(137);
  const { x } = level.part('山楂4');
  // The sugar comes too early once, after two berries; -586 is the third place on the skewer.
  for (const thing of ['山楂1', '山楂2', '棒棒糖1', '山楂3', '山楂4']) touch(level, thing, '削土豆点');
  expect([level.part('冰糖葫芦').active, level.part('山楂3').x, level.part('山楂4').x]).toEqual([false, -586, x]);
  touch(level, '棒棒糖1', '削土豆点');
  expect(level.part('冰糖葫芦').active).toBe(true);
});

test('the basket is found in its middle too, whichever three hawthorns have gone, and the tools cost nothing', async () => {
  const { level } = await ready<FindPicture>(137);
  level.gameStartFlag = true;
  for (const haw of ['山楂2', '山楂4', '山楂5']) touch(level, haw, '削土豆点');
  const skewer = level.part('削土豆点');
  for (const spot of [skewer, beside(skewer, 70)]) finger(spot);
  expect([level.answerNum, level.timeDie]).toEqual([0, 999]);
  touch(level, '山楂');
  expect([level.answerNum, level.timeDie]).toEqual([1, 999]);
});
