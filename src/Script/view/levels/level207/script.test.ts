/*
 * Checks that strokes on the blind do not add up: 79 twice leaves the prize hidden, and a single
 * 81 brings it out.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, shown, swipe } from '#test/playing.ts';

test('the blind is pushed up for 80 in one go', async () => {
  const { level } = await ready<FindPicture>(207);
  const seen = [79, 79, 81].flatMap((way) => {
    swipe(level.part('窗帘'), 0, way);
    run(0.6);
    return shown(level, '项目奖金');
  });
  expect(seen).toEqual([false, false, true]);
});
