/*
 * Plays the meeting of horse, shark and sock through simulated touches. The cases cover the order
 * in which the three are joined, a sock that is joined before or after it has been found, and the
 * distance at which two things count as touching. They check which nodes are shown and where they
 * stand, so they depend on the names in the prefab and on the offsets in the script.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, shown, touch } from '#test/playing.ts';

// All six orders of the three, each with the offset that the script's ASIDE table gives for the
// first two.
test.each([
  ['鸡爪袜', '马', '鲨鱼', -200, 300],
  ['鸡爪袜', '鲨鱼', '马', -200, 0],
  ['马', '鸡爪袜', '鲨鱼', 250, 0],
  ['马', '鲨鱼', '鸡爪袜', -200, 0],
  ['鲨鱼', '马', '鸡爪袜', -200, 200],
  ['鲨鱼', '鸡爪袜', '马', 250, 0],
])('%s brought to %s steps aside, and %s completes them', async (brought, partner, third, dx, dy) => {
  const { level } = await ready<FindPicture>(194);
  // An unfound sock cannot be dragged, so it is found first in every case.
  touch(level, '鸡爪袜');
  // Dropping on the partner puts the brought animal at this spot, and the step aside is counted
  // from here.
  const { x, y } = level.part(partner);
  touch(level, brought, partner);
  expect(level.part(brought).x).toBeCloseTo(x + dx);
  expect(level.part(brought).y).toBeCloseTo(y + dy);
  touch(level, third, brought);
  expect(shown(level, brought, partner, third, '马鲨鸡')).toEqual([false, false, false, true]);
});

// The horse reaches the unfound sock, so the sock stays on its line though it is already spent.
test('a sock that was joined before it was found can still be found, and never moves', async () => {
  const { level } = await ready<FindPicture>(194);
  const { x } = level.part('鸡爪袜');
  touch(level, '马', '鸡爪袜');
  touch(level, '鸡爪袜');
  // This drag must change nothing: finding a spent sock leaves it without any drag.
  touch(level, '鸡爪袜', '鲨鱼');
  expect([level.answerNum, level.part('鸡爪袜').x, ...shown(level, '鸡爪袜', '马鲨鸡')]).toEqual([1, x, true, false]);
  // The horse carries the pair, so the shark has to be dropped on the horse to complete the three.
  touch(level, '鲨鱼', '马');
  expect(shown(level, '马鲨鸡')).toEqual([true]);
});

// Here the sock is the third and not a partner, so it can still be dragged after it is found.
test('a sock that came last before it was found can still be found, and the three meet only once', async () => {
  const { level } = await ready<FindPicture>(194);
  touch(level, '马', '鲨鱼');
  touch(level, '马', '鸡爪袜');
  expect(shown(level, '马', '鸡爪袜', '马鲨鸡')).toEqual([false, true, true]);
  const { x } = level.part('马鲨鸡');
  touch(level, '鸡爪袜');
  // The sock is dropped right where the hidden horse is. Only the check that the carrier is still
  // active keeps the three from meeting again and moving the finished picture.
  touch(level, '鸡爪袜', level.part('马').toWorld());
  expect([level.answerNum, level.part('马鲨鸡').x]).toEqual([1, x]);
});

// The limit itself is excluded: 101 leaves everything as it was, with the horse back home, while
// 99 makes a pair.
test('the horse must come nearer to the shark than 100, or it goes back', async () => {
  const { level } = await ready<FindPicture>(194);
  // A function, because the nodes change in place and each call must take a fresh copy of their
  // state.
  const state = () => level.showImg.children.map(({ active, x, y }) => [active, x, y]);
  const before = state();
  touch(level, '马', beside(level.part('鲨鱼'), 101));
  expect(state()).toEqual(before);
  touch(level, '马', beside(level.part('鲨鱼'), 99));
  expect(state()).not.toEqual(before);
});
