/*
 * Plays both halves of level 291 with the lens and checks the finds, the price and the moment of
 * the win.
 */
import { expect, test } from 'vitest';
import { stages } from '#script/view/levels/level291/data.ts';
import type { Level_291 } from '#script/view/levels/level291/script.ts';
import { dared, uncover } from '#test/kinds/stories.ts';
import { run } from '#test/playing.ts';

test('the curtain waits for two finds and counts once; the price ends at 0', async () => {
  const { level, log, events } = await dared<Level_291>(291);
  uncover(level, '透视电视', ...stages[0]);
  run(3.4);
  expect([level.scence, level.piece]).toEqual([1, 6000]);

  uncover(level, '透视木板', '透视小丑');
  expect(log).not.toContain('诡异转场1');
  // The window, the bloodstain and the clown take 1000, 500 and 1000 off 6000, which leaves 3500.
  uncover(level, '透视血渍', '透视小丑', '透视小丑');
  run(1.6);
  expect([level.answerCount, level.piece]).toEqual([3, 3500]);

  uncover(level, '透视腰子', '透视手持', '透视盒子', '透视电视');
  // The television's news lasts 3 seconds and the win waits another 3, so nothing has opened after
  // 5.8.
  run(5.8);
  expect([level.font.strNum, events]).toEqual([0, []]);
  run(0.3);
  expect(events).toEqual(['open gamesucess']);
});
