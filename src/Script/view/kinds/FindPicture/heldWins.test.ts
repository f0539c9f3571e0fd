/** Finds that are heard hold the win back; the curtain and the loudspeaker move as well. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, play, run } from '#test/playing.ts';

test.each([
  [116, '幕布', '开机xp', 9, { opacity: 0 }],
  [118, '广播体操', '广播体操', 14, {}],
  [119, '保安帽', '保安帽', 6, {}],
  [220, '蓝牙音箱', '我真的还想再活500年', 7, { scaleX: 1 }],
])('%i: %s found last plays %s and wins after %i s', async (id, name, sound, seconds, left) => {
  const { level, heard, told } = await play<FindPicture>(id);
  run(0.2);
  level.answerNum = level.answerCount - 1;
  finger(level.part(name));
  expect(heard).toContain(sound);
  run(seconds - 0.2);
  expect(told).toEqual([]);
  run(0.4);
  expect(told).toEqual(['open gamesucess']);
  expect(level.part(name)).toMatchObject(left);
});
