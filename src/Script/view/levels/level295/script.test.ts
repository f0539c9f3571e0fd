/*
 * Plays level 295 by touch in simulated time, covering the endings that restart, the attempts that
 * lead nowhere and the sunset that leads on to the boy.
 */
import { expect, test } from 'vitest';
import type { Level_295 } from '#script/view/levels/level295/script.ts';
import { beside, ready, run, touch } from '#test/playing.ts';

test.each(['游泳圈', '气球'])('whoever saves one woman with the %s has the other one against him', async (by) => {
  for (const woman of ['老婆', '老妈']) {
    const { level, events } = await ready<Level_295>(295, 4);
    touch(level, by, { x: 375, y: 800 });
    run(5);
    expect(events).toEqual([]);
    touch(level, by, woman);
    run(0.6);
    expect([level.part(by).active, level.part(`group1/${woman}2/${by}`).shown]).toEqual([false, true]);
    run(4.4);
    expect(events).toEqual(['restart']);
  }
});

// Four strokes stay under the travel of 500 that calls the guard, so the mud returns; eight exceed
// it. Screen x 400 and 350 lie on either side of the middle, 375.
test('pump, notice board and phone change nothing, and the sun sets only beyond the middle', async () => {
  const { level } = await ready<Level_295>(295, 4);
  const board = level.part('告示牌').toWorld();
  const rub = (times: number): void =>
    touch(level, '告示牌', ...Array.from({ length: times }, (_, i) => beside(board, i % 2 ? 50 : -50)));
  rub(4);
  expect(level.part('告示牌/泥巴').opacity).toBe(255);
  rub(8);
  run(1);
  touch(level, '手机'); // also while the guard is talking
  run(7);
  touch(level, '电池', '水泵');
  run(5);
  const sun = level.part('太阳');
  const home = sun.x;
  touch(level, '太阳', { x: 400, y: 900 });
  run(1);
  expect([sun.x, level.busy, level.part('儿子').active]).toEqual([home, false, false]);
  touch(level, '太阳', { x: 350, y: 900 });
  run(2);
  expect([Math.round(sun.x), level.busy, level.part('儿子').active]).toEqual([-home, true, true]);
});

// The team unlocks the scene at 4.5 s, after the sunset has locked it. The sunset locks it again
// 1.5 s after the drop, which the last check relies on.
test('while the rescue team is still leaving, the sun can set, and its night stays locked', async () => {
  const { level } = await ready<Level_295>(295, 4);
  touch(level, '手机');
  run(4.2);
  touch(level, '太阳', { x: 350, y: 900 });
  run(2);
  expect(level.busy).toBe(true);
});
