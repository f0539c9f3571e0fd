/*
 * Plays the rocket from a missed drop to the sniper's appearance, checking state and sounds.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, touch } from '#test/playing.ts';

test('a rocket that misses is put away; from the bottle it shows the sniper after 7.2 s', async () => {
  const { level, log } = await ready<FindPicture>(180);
  touch(level, '窜天猴');
  touch(level, '窜天猴动', '饺子炮');
  expect(level.part('窜天猴动/箭').active).toBe(false);
  touch(level, '窜天猴动', '窜天猴发射点');
  run(7.1);
  // The flight ended after 5.85 s, at the last leg's angle and place.
  expect(level.part('窜天猴动')).toMatchObject({ x: 35, y: 800, angle: 45 });
  expect(level.part('狙击手').active).toBe(false);
  // This reaches 8.3 s; the sniper's fade is done at 8.2 s.
  run(1.2);
  expect(level.part('狙击手')).toMatchObject({ active: true, opacity: 255 });
  expect(log).toEqual(['成功', '穿云箭', '火铳', ...Array(4).fill('窜天猴'), '烟花爆', '羊笑']);
});
