/*
 * Checks the timing of the five pulls and the scene that follows them.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, ready, run, touch } from '#test/playing.ts';

test('misses are free while she pulls, and the fifth pull brings the tree down', async () => {
  const { level, log } = await ready<FindPicture>(211);
  const missed = (): number => {
    const before = level.timeDie;
    const { x, y } = level.showMask.worldBox();
    finger({ x: x + 5, y: y + 5 });
    // A miss costs five seconds, so the whole fives lost tell a free tap (0) from a charged one
    // (1).
    return Math.floor((before - level.timeDie) / 5);
  };
  touch(level, '黛玉倒拔垂杨柳');
  run(3);
  expect(missed()).toBe(0);
  run(0.3);
  expect(missed()).toBe(1);
  log.length = 0;
  // Four pulls at once: a new one replaces the pending rest, and the fifth, with 0 seconds, leads
  // straight to the uprooting.
  for (let i = 0; i < 4; i++) touch(level, '黛玉倒拔垂杨柳');
  run(3.1);
  expect(log).toEqual(['嘿', '哈啊', '嘿', '拔树', '好活', '掌声', '掌声', '叫好']);
  expect(level.timeDie).toBeGreaterThan(105);
});
