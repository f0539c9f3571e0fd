/*
 * Plays both gestures of level 86, the stretched neck and the dragged hen, at the edges of what
 * counts.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, finger, ready, run } from '#test/playing.ts';

test('the goose counts only with a long neck, and keeps what it has gained', async () => {
  const { level } = await ready<FindPicture>(86);
  const goose = level.part('曲项向答案');
  finger(goose, ...[40, 78].map((dy) => beside(goose, 0, dy)));
  finger(goose);
  expect(level.answerNum).toBe(0);
  // This pull of 40 is enough only because the earlier gain was kept; even so, the find needs a
  // tap.
  finger(goose, beside(goose, 0, 40));
  expect(level.answerNum).toBe(0);
  finger(goose);
  expect(level.answerNum).toBe(1);
});

// The reach is 150, so 149 counts and 151 sends her back to her seat.
test.each([
  [149, -60, 1],
  [-149, 60, 1],
  [151, 0, 0],
])('the hen let go %i beside the swot turns to %i and counts %i', async (dx, angle, found) => {
  const { level } = await ready<FindPicture>(86);
  const hen = level.part('投鸡取巧');
  finger(hen, beside(level.part('学霸鸡'), dx));
  // Outlasts the half second of her turn, after which the answer is counted.
  run(0.6);
  expect([hen.angle, level.answerNum, hen.x === 13.339]).toEqual([angle, found, !found]);
});
