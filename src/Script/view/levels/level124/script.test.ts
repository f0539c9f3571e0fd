/*
 * Slaps three times, checking that the braces stay hidden before each tap and are out after the
 * last one.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

test('three slaps bring out the braces', async () => {
  const { level } = await ready<FindPicture>(124);
  for (let i = 0; i < 3; i++) {
    expect(level.part('牙套').active).toBe(false);
    touch(level, '巴掌');
  }
  expect(level.part('牙套').active).toBe(true);
});
