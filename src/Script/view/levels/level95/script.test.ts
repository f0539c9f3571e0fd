/*
 * Plays the horse part of level 95 and checks when its hidden spirit appears.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, shown, touch } from '#test/playing.ts';

test('only the third slap brings the spirit out, and none starts the clock', async () => {
  const { level, log } = await ready<FindPicture>(95);
  const out = [1, 2, 3].flatMap(() => {
    touch(level, '马屁');
    return shown(level, '马屁精');
  });
  // One 'pi' in the log means the first two slaps are silent.
  expect([out, log, level.gameStartFlag]).toEqual([[false, false, true], ['pi'], false]);
});
