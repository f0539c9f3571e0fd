import { expect, test } from 'vitest';
import type { Level_215 } from '#script/view/kinds/FindPicture/variants.ts';
import { ready, shown, touch } from '#test/playing.ts';

const prefabs = import.meta.glob<string>('/src/Script/view/levels/*/prefab.ts', { query: '?raw', import: 'default' });

test('under no two corners lies the same', async () => {
  const sources = await Promise.all(Object.values(prefabs).map((load) => load()));
  const things = sources.flatMap((source) => /underCorner: (.+),/.exec(source)?.[1] ?? []);
  expect(things.length).toBeGreaterThan(1);
  expect(things.filter((thing, i) => things.indexOf(thing) < i)).toEqual([]);
});

test('a tap turns the corner up for nothing, and what lies there covers no more than it did', async () => {
  const { level } = await ready<Level_215>(77);
  level.gameStartFlag = true;
  const sizes = (...parts: string[]) => parts.map((part) => [level.part(part).width, level.part(part).height]);
  const [covered] = sizes('折角');
  const thing = () => shown(level, '折角/翻开', '折角下/小东西');
  expect(thing()).toEqual([false, false]);
  touch(level, '折角');
  expect([...thing(), level.answerNum, level.timeDie]).toEqual([true, true, 0, 999]);
  expect(sizes('折角/翻开', '折角下')).toEqual([covered, covered]);
  touch(level, '折角下');
  expect([level.answerNum, level.timeDie]).toEqual([0, 999]);
});
