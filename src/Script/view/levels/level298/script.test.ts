/*
 * Checks that the first tap on the shower curtain leaves the count at 0 and that a second tap on
 * the same spot, 0.6 seconds later, raises it to 1.
 */
import { expect, test } from 'vitest';
import type { Level_298 } from '#script/view/levels/level298/script.ts';
import { dared } from '#test/kinds/stories.ts';
import { run, touch } from '#test/playing.ts';

test('the tap that pulls the shower curtain finds nothing yet', async () => {
  const { level } = await dared<Level_298>(298, 2.4);
  touch(level, '点击望远镜');
  run(1.3);
  // Centres the shower window: its place (450, 518) times the zoom of 1.5, negated.
  level.resetView(-675, -777, 1.5);
  touch(level, '洗澡帘子');
  expect(level.answerCount).toBe(0);
  run(0.6);
  touch(level, '洗澡帘子');
  expect(level.answerCount).toBe(1);
});
