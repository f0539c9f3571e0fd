/*
 * Plays level 99 as a player would: knocks before the fifth find do nothing, the fifth find blocks
 * picking and pales the other characters, and five knocks in quick succession then swap 石 for 孙
 * and give picking back.
 */
import { expect, test } from 'vitest';
import { strokes } from '#test/kinds/strokes.ts';
import { finger, run } from '#test/playing.ts';

test('five quick knocks break the stone, but only when somebody stirs in it', async () => {
  const { level, large, isPicked, pick, write } = await strokes(99);
  const knock = (times: number): void => {
    for (let i = 0; i < times; i++) finger(large('石'));
  };
  knock(5);
  finger(level.refreshBtn);
  for (const set of ['石345', '空678', '空68', '空45', '石1'])
    write(...[...set.slice(1)].map((n) => set.charAt(0) + n));
  expect(level.curAnswerId).toBe(5);
  pick('空6');
  run(0.4);
  expect([isPicked('空6'), large('空').opacity < 128]).toEqual([false, true]);
  knock(4);
  // The count falls back to 0 one second after the fourth knock, so the next four make 4, not 8,
  // and 孙 stays hidden.
  run(1.2); // too slow: he counts from the beginning
  knock(4);
  run(0.5);
  expect(large('孙').active).toBe(false);
  knock(1);
  run(2);
  expect([large('石').active, large('孙').active, level.canTouchText, large('空').opacity]).toEqual([
    false,
    true,
    true,
    255,
  ]);
});
