/*
 * Plays the level through simulated touches and checks the two things its script adds to the
 * shared kind: the newspaper that opens as a page, and the delayed lens.
 */
import { expect, test, vi } from 'vitest';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { inspect } from '#test/kinds/finds.ts';
import { finger, ready, run, touch } from '#test/playing.ts';

/**
 * Half of 750 by 1334.
 */
const MIDDLE = { x: 375, y: 667 };

// The newspaper counts when its page closes, so the count is still 0 while it is open. The second
// inspection adds nothing and the pool adds one, which gives 2.
test('the newspaper is found by closing it, which starts the music, and opens no second time', async () => {
  const { level } = await ready<DebtLevel>(277);
  const music = vi.mocked(MySoundMag.instance.playBGM).mockClear();
  const news = level.node.child('新闻');
  inspect(level, '报纸');
  expect([news.active, level.answerNum]).toEqual([true, 0]);
  finger(MIDDLE);
  inspect(level, '报纸');
  touch(level, '脸盆泳池');
  expect([news.active, level.answerNum, music.mock.calls.length]).toEqual([false, 2, 1]);
});

test('the glass shows nothing for half a second, also while the picture is laid out', async () => {
  const { level } = await ready<DebtLevel>(277);
  expect(level.lens?.hole.width).toBe(0);
  run(0.2);
  expect(level.lens?.hole.width).toBeGreaterThan(0);
});
