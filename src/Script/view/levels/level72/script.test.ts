/*
 * Checks that finding the filter switches off its sprite alone, so that the Circle on the same
 * node is still shown.
 */
import { expect, test } from 'vitest';
import { Sprite } from '#engine';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

test('the filter goes and its ring stays', async () => {
  const { level } = await ready<FindPicture>(72);
  const filter = level.part('网红滤镜');
  touch(level, '网红滤镜');
  expect([filter.need(Sprite).enabled, filter.child('Circle').shown]).toEqual([false, true]);
});
