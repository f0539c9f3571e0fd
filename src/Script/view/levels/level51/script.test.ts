/*
 * Swipes the door by growing distances and compares the woman's presence and the sounds after
 * each.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import type { Level_51 } from '#script/view/levels/level51/script.ts';
import { play, run, swipe } from '#test/playing.ts';

test('the door in his heart opens and shuts at a swipe of more than 50, and a tap gives the hint', async () => {
  const { level, log } = await play<Level_51>(51);
  const [door, woman] = ['口门', '女'].map((name) => level.gameView.child(name)) as [Node, Node];
  for (const [dx, open, said] of [
    [0, false, ['问世间']],
    [40, false, []],
    [60, true, ['开关门', '娇羞笑声']],
    [-60, false, ['开关门']],
  ] as const) {
    // The 0.6 outlasts the 0.5 that the door takes to switch its state.
    swipe(door, dx, 0);
    run(0.6);
    // Emptying the log leaves the next row only its own sounds.
    expect([woman.active, log.splice(0)]).toEqual([open, said]);
  }
});
