/*
 * Plays level 310 from its start to four endings. A course alternates waits in seconds with
 * touches, and the longer course contains the shorter one, so a change of timing in the early
 * scenes shifts the later touches in every case. The first two cases end in an event that comes by
 * itself after the last touch, while the other two wait for one more touch.
 */
import { expect, test } from 'vitest';
import { ghost, inClearing, robber } from '#script/view/levels/level310/data.ts';
import type { Level_310 } from '#script/view/levels/level310/script.ts';
import { type Course, dared, go } from '#test/kinds/stories.ts';
import { expectAfter } from '#test/waiting.ts';

const ANYWHERE = 'window';
const toRobber: Course = [1.6, '草丛', 1.6, inClearing, 7.6, robber, 5.5];
const toGhost: Course = [...toRobber, 'ChooseBtn1/拒绝', 3.3, '开门', 4.5, ghost, 5.6];

test.each<[string, Course, number, string]>([
  ['the robber is let in', [...toRobber, 'ChooseBtn1/同意', 0.9, ANYWHERE, 3, ANYWHERE, ANYWHERE], 1.5, 'restart'],
  ['the guardian comes just in time', [...toGhost, 'ChooseBtn2/拒绝', 2.6, '钟馗像'], 3.5, 'open gamesucess'],
])('%s', async (_, steps, after, end) => {
  const story = await dared<Level_310>(310, 0.35);
  go(story.level, ...steps);
  expectAfter(story, after, end);
});

test.each<[string, Course]>([
  ['the ghost is let in', ['ChooseBtn2/同意']],
  ['he falls asleep', ['ChooseBtn2/拒绝', 2.8, '钟馗像', 2.6, ANYWHERE]],
])('%s: it begins anew at a touch', async (_, steps) => {
  const { level, events } = await dared<Level_310>(310, 0.35);
  go(level, ...toGhost, ...steps, 5);
  // No event may have come yet: a lost story rests on its sign until somebody touches the screen.
  expect([events, level.part('重来').shown]).toEqual([[], true]);
  go(level, ANYWHERE, 0.1);
  expect(events).toEqual(['restart']);
});
