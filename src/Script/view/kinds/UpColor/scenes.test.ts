/*
 * Plays levels 171, 217 and 225 through simulated touches and checks which drops are taken, when
 * the win comes and how the fireworks end. Each test gets a fresh level from `scene`, whose moves
 * are strings: the first sign is the character, the rest its point. What the level plays or opens
 * gathers in `heard`, which also confirms each refusal.
 */
import { expect, test } from 'vitest';
import { Node } from '#engine';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import type { UpColorBase } from '#script/view/kinds/UpColor/UpColorBase.ts';
import { finger, play, run } from '#test/playing.ts';

async function scene(id: number) {
  CommonNodeCtrl.I = Object.assign(new CommonNodeCtrl(), { backBtn: new Node(), answer: new Node() });
  const { level, heard } = await play<UpColorBase>(id);
  // A copy, since an accepted character may leave `ziFather`. Signs repeat in the tray: a taken
  // tile is struck off, so the next 火 finds another tile, while a refused one stays available.
  const loose = [...level.ziFather.children];
  /** Takes a character to a point ("木柚子"), or beside it, and tells whether it stays. */
  const drop = (move: string, dx = 0): boolean => {
    const tile = loose.find(({ name }) => name === move[0]) as Node;
    const { y } = tile.toWorld();
    finger(tile, level.pointFather.child(move.slice(1)).toWorld({ x: dx, y: 0 }));
    const stays = tile.toWorld().y !== y;
    if (stays) loose.splice(loose.indexOf(tile), 1);
    else expect(heard.at(-1)).toBe('拖动弹回');
    return stays;
  };
  const dropAll = (moves: string): void => {
    for (const move of moves.split(' ')) expect(drop(move), move).toBe(true);
  };
  return { level, heard, drop, dropAll };
}

// The same drop of 火, 60 beside 长明灯1, is refused before 灵烛1 and 香炉 have theirs and taken
// afterwards. The accepted 190 and 240 exceed the default reach of 100.
test.each([
  [171, '火花灯1', '花花灯1', 0, false],
  [171, '火花灯1 丁花灯1 花花灯1', '团花灯1', 0, false],
  [171, '哥唱歌 欠唱歌', '宵汤圆', 0, false],
  [171, '火孔明灯', '火孔明灯', 0, false],
  [171, '舞舞狮1', '花天空', 190, true],
  [217, '花灵花', '火长明灯1', 60, false],
  [217, '火灵烛1 火香炉', '火长明灯1', 60, true],
  [225, '井井', '官棺材', 0, false],
  [225, '木树 墙墙', '木木乃伊', -60, false],
  [225, '月月', '木树', 240, true],
])('level %i after %s: %s, %i beside it, stays: %s', async (id, before, move, dx, stays) => {
  const { drop, dropAll } = await scene(id);
  dropAll(before);
  expect(drop(move, dx)).toBe(stays);
});

test.each([
  [
    217,
    '花灵花 照遗照 布孝布1 布孝布2 火灵烛1 虫灵烛2 火香炉 户香炉 火长明灯1 丁长明灯2 木棺材 官棺材 木柚子 由柚子 木柿子 市柿子 果苹果',
    13,
    '见棺发财大吉大利',
  ],
  [
    225,
    '火灯笼1 火灯笼2 耳对联1 关对联2 女女 木树 又树 寸树 加十字架 木十字架 墙墙 木棺材 官棺材 木木乃伊 月月',
    12,
    '电视噪音',
  ],
])('level %i waits for its last line and plays its end before it is won', async (id, moves, seconds, sound) => {
  const { heard, dropAll } = await scene(id);
  dropAll(moves);
  // For 13 seconds this looks at 12.8 and then at 13.2, so the win must open between the two.
  run(seconds - 0.2);
  expect(heard).toContain(sound);
  expect(heard).not.toContain('open gamesucess');
  run(0.4);
  expect(heard).toContain('open gamesucess');
});

test('fireworks send up eleven rockets, each of which bursts and is gone', async () => {
  const { level, dropAll } = await scene(171);
  const behind = level.bgNode.child('bg');
  dropAll('花天空');
  run(1.9);
  expect(behind.child('Yanhua').active).toBe(false);
  run(3);
  // The rockets themselves stay active after bursting; gone means that none of their children is.
  const rockets = behind.children.filter(({ name, active }) => name === 'level220Fire' && active);
  expect([rockets.length, behind.child('Yanhua').active]).toEqual([11, true]);
  expect(rockets.flatMap(({ children }) => children).some(({ active }) => active)).toBe(false);
});
