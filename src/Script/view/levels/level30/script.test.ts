/*
 * Checks the two special cases of this level: the emperor's label differs from his name while his
 * icon is still found, and the area between the boots stands for the boots.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

test('the emperor has his icon, under another name', async () => {
  const { level } = await ready<FindPicture>(30);
  touch(level, '皇上');
  expect(level.answerLabels[0]?.text).toBe('皇阿玛');
  expect(level.answerIcons[0]?.picture).toBeTruthy();
});

test('a tap between the spy’s boots finds them', async () => {
  const { level } = await ready<FindPicture>(30);
  // The area's name is that of the find with `垫子` in front.
  touch(level, '垫子切尔西');
  expect([level.answerLabels[0]?.text, level.timeDie]).toEqual(['切尔西', 999]);
});
