/*
 * Taps the haunted drum in level 214 and checks that the ghost appears after three finished
 * wobbles and no sooner.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { act, ready } from '#test/playing.ts';

test('a wobble that is cut short does not count', async () => {
  const { level } = await ready<FindPicture>(214);
  // The second tap gets only 0.2 before the third stops it, so three taps count as two.
  act(level, '滚筒', 0.6, '滚筒', 0.2, '滚筒', 0.6);
  expect(level.part('洗头女鬼').active).toBe(false);
  // This is the third wobble to reach its end.
  act(level, '滚筒', 0.6);
  expect(level.part('洗头女鬼').active).toBe(true);
});
