/** Answers that come out from under a disguise, a robe, a lid or a pocket. */
import { expect, test } from 'vitest';
import { game } from '#engine';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { swipe } from '#test/finds.ts';
import { play, run, touch } from '#test/playing.ts';

async function ready(id: number) {
  const played = await play<FindPicture>(id);
  run(0.3);
  return played;
}
/**
 * Pushes from the middle of the thing; a positive `dy` goes up.
 */
const push = (level: FindPicture, name: string, dx: number, dy: number): void =>
  swipe(level.part(name).toWorld(), [dx, dy]);

// Most pairs lie on either side of a limit: -49 is too short and -50 enough. The screen adds up
// both directions, as 40 + 39 = 79 fails and 40 + 41 = 81 does it. The envelope opens upwards
// only, however far it is pulled down. For 184 it is the other way round: the long push hides the
// part. No push counts as a find.
test.each([
  [185, '脱袈裟', -49, 0, '加油卡', false],
  [185, '脱袈裟', -50, 0, '加油卡', true],
  [187, '屏风', 40, 39, '生日应援', false],
  [187, '屏风', 40, 41, '生日应援', true],
  [187, '盖子', 39, 0, '九转大肠', false],
  [187, '盖子', 41, 0, '九转大肠', true],
  [190, '红包', 0, -90, '礼金纸钱', false],
  [190, '红包', 0, 51, '礼金纸钱', true],
  [184, '偷心贼', 0, -29, '明星口罩', true],
  [184, '偷心贼', 0, -31, '明星口罩', false],
])('%i: %s pushed by (%i, %i) shows %s: %s', async (id, prop, dx, dy, part, shows) => {
  const { level } = await ready(id);
  push(level, prop, dx, dy);
  expect([level.part(part).active, level.answerNum]).toEqual([shows, 0]);
});

test.each([
  [1.9, 0],
  [2.1, 1],
])('184: the flying thief held for %f s is caught only by the next tap: %i', async (seconds, found) => {
  const { level } = await ready(184);
  const { x, y } = level.part('飞贼').toWorld();
  // The finger comes up where it went down, so only the time held differs between the rows: just
  // under and just over two seconds. Even the long hold finds nothing by itself, a second after
  // its end.
  game.world.touches.down(x, y);
  run(seconds);
  game.world.touches.up(x, y);
  run(1);
  expect(level.answerNum).toBe(0);
  touch(level, '飞贼');
  expect(level.answerNum).toBe(found);
});

test.each([
  [49, 0],
  [51, 1],
])('193: the book pulled up by %i counts at a tap: %i', async (dy, found) => {
  const { level } = await ready(193);
  push(level, '母猪的产后护理', 0, dy);
  touch(level, '母猪的产后护理');
  expect(level.answerNum).toBe(found);
});
