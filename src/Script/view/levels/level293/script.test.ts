/*
 * Plays the level through taps and drags and checks what follows: the restart after cheap things,
 * how the hammer, key and quilt must be moved, the speech bubbles and the debt. Each case starts
 * from a freshly entered level.
 */
import { expect, test } from 'vitest';
import type { Level_293 } from '#script/view/levels/level293/script.ts';
import { act, ready, run, type Step, swipe, touch } from '#test/playing.ts';
import { expectAfter } from '#test/waiting.ts';

const enter = () => ready<Level_293>(293, 1);

test('cheap things among the ten begin the level anew', async () => {
  const played = await enter();
  act(played.level, '生蚝', '衣柜1', ['锤子', '金砖'], 0.6);
  // Nine here and 金碗筷 below make ten, the number in finds; the level is decided only then.
  for (const thing of ['韭菜', '枸杞', '药罐', '高跟鞋', '画', '生蚝', '绿帽子', '金砖', '青花瓷'])
    act(played.level, `答案${thing}`);
  touch(played.level, '答案金碗筷');
  expectAfter(played, 3, 'restart');
});

test.each<[string, Step[], string]>([
  ['one blow drops no key', [['锤子', 'rolepjl'], 1.4], '钥匙'],
  [
    'the key needs the wardrobe open',
    [['锤子', 'rolepjl'], 0.6, ['锤子', 'rolepjl'], 1.2, ['钥匙', '衣柜2']],
    '十全大补丸',
  ],
])('%s', async (_, steps, absent) => {
  const { level } = await enter();
  act(level, ...steps);
  expect([level.part(absent).active, level.locked]).toEqual([false, false]);
});

test.each([
  [-20, 50, -20, 51],
  [5, 90, -5, 90],
])('the quilt stays at a push by (%i, %i) and goes at one by (%i, %i)', async (dx, dy, farX, farY) => {
  const { level } = await enter();
  const shows = (x: number, y: number): boolean => {
    // Both pushes act on the same quilt, so the first must leave it in place. The test of height
    // is strict: 50 fails and 51 passes.
    swipe(level.part('被子x'), x, y);
    run(0.4);
    return level.part('答案地契').active;
  };
  expect([shows(dx, dy), shows(farX, farY)]).toEqual([false, true]);
});

test('the hammer leans on her: two short pulls bring the key', async () => {
  const { level } = await enter();
  for (let i = 0; i < 2; i++) {
    swipe(level.part('锤子'), 12, 6);
    run(1.2);
  }
  expect(level.part('钥匙').active).toBe(true);
});

test('a speaker has one bubble at a time', async () => {
  const { level } = await enter();
  act(level, '答案韭菜', '答案枸杞', 'rolewdl');
  expect(level.content.children.filter(({ name }) => name === 'speakItem')).toHaveLength(2);
});

test('the tap that opens the oyster does not take it', async () => {
  const { level } = await enter();
  act(level, '生蚝');
  expect(level.piece).toBe(100_000);
  // The second tap at the same spot meets the tap area 答案生蚝, which is on by then: 100000 - 6000 =
  // 94000.
  act(level, '生蚝');
  expect(level.piece).toBe(94_000);
});
