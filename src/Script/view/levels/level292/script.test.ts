/*
 * Plays level 292 from the corridor to the footage and checks what has to wait for what.
 */
import { expect, test } from 'vitest';
import { corridor, HAND, room } from '#script/view/levels/level292/data.ts';
import type { Level_292 } from '#script/view/levels/level292/script.ts';
import { dared, uncover } from '#test/kinds/stories.ts';
import { run, shown, touch } from '#test/playing.ts';

test('the door gives 2 s after the third clue, and the hand under the quilt waits for the dark', async () => {
  const { level } = await dared<Level_292>(292, 3.6);
  for (const clue of Object.keys(corridor)) touch(level, clue, clue);
  expect(level.piece).toBe(3);
  // Still short of the 2 s, so the first tap on the door must do nothing.
  run(1.8);
  touch(level, '点击门框');
  run(1);
  expect(level.scene.name).toBe('scene1');
  touch(level, '点击门框');
  run(1);
  expect(level.scene.name).toBe('scene2');

  // The hand is tried before and after five finds. Neither try counts: piece is 3 + 5 = 8,
  // answerCount 5.
  uncover(level, HAND, ...Object.keys(room).slice(4), HAND);
  expect([level.piece, level.answerCount, ...shown(level, HAND)]).toEqual([8, 5, false]);

  uncover(level, ...Object.keys(room).slice(0, 3));
  run(2);
  level.lens.moveTo(level.part('摄像头'));
  touch(level, '摄像头');
  run(1);
  expect(level.scene.name).toBe('scene3');
});
