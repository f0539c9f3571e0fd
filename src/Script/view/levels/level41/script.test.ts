/*
 * Checks 0.7 s and then 0.9 s after a find that the remark is first absent, then the latest entry
 * logged.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, touch } from '#test/playing.ts';

test('a remark comes 0.8 s after its find', async () => {
  const { level, log } = await ready<FindPicture>(41);
  touch(level, '麻辣毛蛋');
  run(0.7);
  expect(log).not.toContain('麻辣毛蛋');
  run(0.2);
  expect(log.at(-1)).toBe('麻辣毛蛋');
});
