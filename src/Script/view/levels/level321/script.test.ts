/*
 * Plays the level's outcomes by touch and simulated time: beatings that restart it, presents that
 * only cause talk, and the knocks that bring the teacher. Each attempt begins with a fresh level
 * from quarrel().
 */
import { expect, test } from 'vitest';
import type { Level_321 } from '#script/view/levels/level321/script.ts';
import { beside, ready, run, touch } from '#test/playing.ts';
import { expectAfter } from '#test/waiting.ts';

const quarrel = () => ready<Level_321>(321, 2.6);

// The prop is first dropped on the man, which must neither use it up nor spoil the real drop that
// follows.
test.each([
  ['包包', '老婆', 4.7],
  ['保健品', '老妈', 4.7],
  ['鸡毛掸子', '小孩', 4.7],
])('%s for %s ends in a beating', async (prop, who, seconds) => {
  const story = await quarrel();
  touch(story.level, prop, '男人');
  touch(story.level, prop, who);
  expectAfter(story, seconds, 'restart');
});

test('a present that is dropped on her shoes is hers', async () => {
  const { level } = await quarrel();
  touch(level, '大饼', beside(level.part('老妈/人'), 0, -380));
  expect(level.part('大饼').active).toBe(false);
});

// Three presents for two women make six tries, and the 游戏机 in the bin is the seventh, hence seven
// different last lines.
test('every other prop ends in a line of its own', async () => {
  const lines = new Set<string | undefined>();
  const tries = ['美容卡', '红包', '大饼'].flatMap(
    (prop) =>
      [
        [prop, '老婆'],
        [prop, '老妈'],
      ] as const,
  );
  for (const [prop, who] of [...tries, ['游戏机', '垃圾桶'] as const]) {
    const { level, log, events } = await quarrel();
    touch(level, prop, who);
    run(3.3);
    expect([events, level.busy, level.part(prop).active]).toEqual([[], false, false]);
    expect(level.content.children.some(({ name }) => name === 'speakItem')).toBe(false);
    lines.add(log.at(-1));
  }
  expect(lines.size).toBe(7);
});

// The gaps lie on either side of the limit: 4.8 seconds keeps a run of knocks going, 5.1 breaks
// it. With 1, 5.1, 1, 1 the third knock starts a new run, and the fifth completes three.
test.each([
  [[4.8, 4.8], true],
  [[1, 5.1], false],
  [[1, 5.1, 1, 1], true],
])('knocks %j seconds apart bring the teacher: %s', async (gaps, comes) => {
  const { level, log } = await quarrel();
  for (const gap of [0, ...gaps]) {
    run(gap);
    touch(level, '门', beside(level.part('门'), 0, -60));
  }
  run(1.5);
  expect([log.at(-1) === '我是阳老师，来家访，有人嘛？', level.tips?.active]).toEqual([comes, false]);
  run(2.1);
  expect(level.part('场景2').active).toBe(comes);
});
