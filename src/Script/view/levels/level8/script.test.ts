/*
 * Checks three rules of the photograph: a finger finds what it is lifted on, nothing outside the
 * frame can be found, and close-up and win keep their own times. Each test starts from a fresh
 * level.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, finger, ready, run, touch } from '#test/playing.ts';

test('a pan finds what it ends on, the close-up stays 2 s, and the win takes 3', async () => {
  const { level, events } = await ready<FindPicture>(8);
  const closeUp = level.part('窗里的人').child('tu');
  // One short of the ten answers, so the next find wins.
  level.answerNum = 9;
  touch(level, beside(level.part('窗里的人'), 300));
  touch(level, beside(level.part('窗里的人'), 300), '窗里的人');
  run(1.9);
  expect([closeUp.active, level.timeDie > 995]).toEqual([true, true]);
  // Now 2.9 s after the find: past the close-up's 2, short of the win's 3.
  run(1);
  expect([closeUp.active, events]).toEqual([false, ['open choiceView']]);
  run(0.2);
  expect(events.at(-1)).toBe('open gamesucess');
});

test('a pan that ends beyond the frame finds nothing', async () => {
  const { level } = await ready<FindPicture>(8);
  const { x, y, width, height } = level.showMask.worldBox();
  touch(level, '肩上的手', [x + width / 2, y + height + 40]);
  expect(level.answerNum).toBe(0);
});

test('what the frame hides is not found', async () => {
  const { level } = await ready<FindPicture>(8);
  level.viewport.zoom(1);
  const watcher = level.part('窗里的人');
  level.viewport.pan(0, level.showMask.worldBox().y + level.showMask.height + 40 - watcher.toWorld().y);
  finger(watcher);
  expect(level.answerNum).toBe(0);
  // Brings the figure from 40 beyond the frame to 160 inside, which proves that the frame alone
  // kept it from being found.
  level.viewport.pan(0, -200);
  touch(level, '窗里的人');
  expect(level.answerNum).toBe(1);
});
