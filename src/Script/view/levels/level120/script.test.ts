/*
 * Checks that the bat sign stays hidden until the lighthouse's second tap.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

test('the lighthouse needs two taps to show the bat', async () => {
  const { level } = await ready<FindPicture>(120);
  // Looking before each tap catches a sign that appears after just one.
  for (let i = 0; i < 2; i++) {
    expect(level.part('蝙蝠印记').active).toBe(false);
    touch(level, '灯塔');
  }
  expect(level.part('蝙蝠印记').active).toBe(true);
});
