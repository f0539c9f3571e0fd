/** Finds that call somebody, or start a tune that the win waits for. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { play, run, touch } from '#test/playing.ts';

test.each([
  [152, '手机', '场外援助'],
  [221, '吹口哨', '知音'],
])('%i: finding %s shows %s', async (id, answer, who) => {
  const { level } = await play<FindPicture>(id);
  run(0.3);
  // The one who is called may lie inside the answer or elsewhere in the picture, so the answer is
  // searched first.
  const called = level.part(answer).find(who) ?? level.part(who);
  // Must be hidden beforehand, or showing after the find would prove nothing.
  expect(called.active).toBe(false);
  touch(level, answer);
  expect([called.active, level.answerNum]).toEqual([true, 1]);
});

test.each([
  [163, '摇摇车', '摇摇车', 4],
  [221, '吹口哨', '恐怖口哨', 6],
])('%i: %s plays %s, and the win would wait %i s', async (id, answer, sound, seconds) => {
  const { level, heard } = await play<FindPicture>(id);
  run(0.3);
  touch(level, answer);
  expect(heard).toContain(sound);
  // With no decimals asked for, anything less than half a second off passes, which leaves room for
  // the exact length of the tune.
  expect(level.delayTime).toBeCloseTo(seconds, 0);
});
