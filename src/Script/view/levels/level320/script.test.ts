/*
 * Plays the naming step: a wrong drop and the man's correct name leave 上半身 inactive, then the
 * woman's name on her own figure activates it.
 */
import { expect, test } from 'vitest';
import type { Level_320 } from '#script/view/levels/level320/script.ts';
import { ready, touch } from '#test/playing.ts';

test('what a name reveals comes with that name, on its own figure', async () => {
  const { level } = await ready<Level_320>(320, 0.6);
  touch(level, 'roleProp/女人', '男人');
  touch(level, 'roleProp/男人', '男人');
  expect(level.part('上半身').active).toBe(false);
  touch(level, 'roleProp/女人', '女人');
  expect(level.part('上半身').active).toBe(true);
});
