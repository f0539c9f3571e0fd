import { expect, test } from 'vitest';
import { Node } from '#engine';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import type { Level_222 } from '#script/view/levels/level222/script.ts';
import { finger, play, run } from '#test/playing.ts';

async function scene() {
  CommonNodeCtrl.I = Object.assign(new CommonNodeCtrl(), { backBtn: new Node(), answer: new Node() });
  const { level, heard } = await play<Level_222>(222);
  /** Takes a character to a point, or beside it, and tells whether it stays. */
  const drop = (character: string, point: string, dx = 0): boolean => {
    const tile = level.ziFather.child(character);
    const home = { x: tile.x, y: tile.y };
    const to = level.pointFather.child(point).toWorld({ x: dx, y: 0 });
    finger(tile, to);
    const stays = tile.parent !== level.ziFather;
    if (!stays) expect([tile.x, tile.y, heard.at(-1)]).toEqual([home.x, home.y, '拖动弹回']);
    return stays;
  };
  return { level, heard, drop, part: (name: string) => level.bgNode.child(name) };
}

test('a character stays only where it is missing, near enough, and when its turn has come', async () => {
  const { drop, heard } = await scene();
  expect(drop('娇', '娇')).toBe(false); // there is no golden house yet
  expect(heard).toContain('没有金屋，我可不来！');
  expect(drop('金', '金屋藏娇', 210)).toBe(false);
  expect(drop('金', '金屋藏娇', 190)).toBe(true);
  expect(drop('娇', '娇', 110)).toBe(false);
  expect(drop('娇', '娇', 90)).toBe(true);
  expect(drop('鸟', '孤掌难鸣')).toBe(false);
  expect(drop('鸟', '闻鸡起舞')).toBe(true);
  expect(drop('鸟', '闻鸡起舞')).toBe(false); // one bird is enough for a rooster
  expect(drop('口', '孤掌难鸣')).toBe(false);
  expect(drop('又', '闻鸡起舞')).toBe(true);
  expect([drop('鸟', '孤掌难鸣'), drop('口', '孤掌难鸣')]).toEqual([true, true]);
  expect(drop('丘', '草木皆兵1', 90)).toBe(true); // the second place serves as well
  expect(drop('梅', '乌梅子酱')).toBe(false);
  expect(drop('乌', '乌云密布', -340)).toBe(true);
  expect(drop('梅', '乌梅子酱')).toBe(true);
});

test('of two points in reach the last one listed is taken, not the nearest', async () => {
  const { level } = await scene();
  const at = level.pointFather.child('草木皆兵').toWorld();
  const taken = (limit: number) => level.GetMinDistance(at, ['草木皆兵', '草木皆兵1'], limit)?.name;
  expect([100, 50, 0].map(taken)).toEqual(['草木皆兵1', '草木皆兵', undefined]);
});

test('the cloud goes to the left only, and the last idiom waits until the one before has ended', async () => {
  const { heard, drop, part } = await scene();
  for (const [character, point] of [
    '金金屋藏娇',
    '娇娇',
    '又闻鸡起舞',
    '鸟闻鸡起舞',
    '鸟孤掌难鸣',
    '口孤掌难鸣',
    '丘草木皆兵',
    '八草木皆兵',
    '乌乌云密布',
    '梅乌梅子酱',
  ].map((s) => [s.charAt(0), s.slice(1)] as const))
    expect(drop(character, point), character).toBe(true);
  run(9);
  const cloud = part('乌云');
  const push = (dx: number): void => {
    const { x, y } = cloud.toWorld();
    finger(cloud, { x: x + dx / 2, y }, { x: x + dx, y });
  };
  push(60);
  expect(cloud.x).toBe(232);
  push(-82);
  expect([cloud.x, part('重见天日').active]).toEqual([150, false]);
  push(-60);
  expect(part('重见天日').active).toBe(true);
  run(2);
  expect(drop('一', 'one水千山')).toBe(true);
  run(6.5);
  expect([part('one水千山字').active, part('万水千山字').active]).toEqual([false, true]);
  run(4.4);
  expect(heard).not.toContain('open gamesucess');
  run(0.3);
  expect(heard).toContain('open gamesucess');
});
