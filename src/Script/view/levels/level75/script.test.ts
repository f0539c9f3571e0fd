/*
 * Checks the timing of the ambush against the engine's clock.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, touch } from '#test/playing.ts';

test('the warning sounds 0.7 s after the werewolf is found, and is gone 0.4 s later', async () => {
  const { level, log } = await ready<FindPicture>(75);
  touch(level, '狼人杀女巫');
  run(0.6);
  expect(log).toEqual(['成功']);
  // At 1.2 s the sign, hidden at 1.1, and the swordsman's growth, finished at 0.7, are both over.
  run(0.6);
  expect([log, level.part('只狼/危').active, level.part('只狼/刀客').scale]).toEqual([['成功', '危'], false, 1.5]);
});
