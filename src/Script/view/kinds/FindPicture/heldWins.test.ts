/** The last find is heard out, and what it sets off is seen, before the level is won. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, touch } from '#test/playing.ts';

test.each([
  [33, '苹果歌', 8],
  [41, '麻辣毛蛋', 2],
  [116, '幕布', 9, '开机xp', { opacity: 0 }],
  [118, '广播体操', 14, '广播体操'],
  [119, '保安帽', 6, '保安帽'],
  [163, '摇摇车', 6, '摇摇车'],
  [220, '蓝牙音箱', 7, '我真的还想再活500年', { scaleX: 1 }],
  [221, '吹口哨', 8, '恐怖口哨'],
])('%i: after %s as the last find the win takes %i s', async (id, name, seconds, sound = '', left: object = {}) => {
  const { level, log, events } = await ready<FindPicture>(id);
  level.answerNum = level.answerCount - 1;
  touch(level, name);
  expect(log.join()).toContain(sound);
  run(seconds - 0.2);
  expect(events).toEqual([]);
  run(0.4);
  expect(events).toEqual(['open gamesucess']);
  expect(level.part(name)).toMatchObject(left);
});
