/*
 * Checks the timing of the three doors of level 226.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { act, ready, run, touch } from '#test/playing.ts';

test.each([
  ['门2', '奇怪的姿势'],
  ['门3', '大叔躲闪摇'],
])('half a second after a tap on %s there is %s', async (cover, hidden) => {
  // The looks at 0.4 and 0.6 seconds lie on either side of the 0.5 second delay.
  const { level } = await ready<FindPicture>(226);
  touch(level, cover);
  run(0.4);
  expect(level.part(hidden).active).toBe(false);
  run(0.2);
  expect(level.part(hidden).active).toBe(true);
});

test('the first door opens only after its sign is found, and then again and again', async () => {
  const { level, log } = await ready<FindPicture>(226);
  // This first tap has to stay without effect, since 门1 gets its button half a second after the
  // sign is found. Each later tap sounds once and ends with the door shut.
  act(level, '门1', 0.2);
  act(level, '营业中', 0.5);
  expect(log).not.toContain('哎呀');
  act(level, '门1', 0.2, '门1', 0.2);
  expect(log.filter((sound) => sound === '哎呀')).toHaveLength(2);
  expect(level.part('门1').child('关').active).toBe(true);
});
