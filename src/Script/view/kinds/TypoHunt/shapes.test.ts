import { expect, test, vi } from 'vitest';
import { game, instantiate, Label, type Node, type Prefab } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import type { ChatHunt } from '#script/view/kinds/TypoHunt/ChatHunt.ts';
import type { Hunt } from '#script/view/kinds/TypoHunt/Hunt.ts';
import type { LineHunt } from '#script/view/kinds/TypoHunt/LineHunt.ts';
import type { LivesHunt } from '#script/view/kinds/TypoHunt/LivesHunt.ts';
import type { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';
import { chatFile } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';
import { wrongCells } from '#script/view/kinds/TypoHunt/walk.ts';
import type { Level_126 } from '#script/view/levels/level126/script.ts';
import type { level_142 } from '#script/view/levels/level142/script.ts';
import type { Level_144 } from '#script/view/levels/level144/script.ts';
import { finger, play, run } from '#test/playing.ts';

/** The nodes of that name, however deep; `part` is the first. */
const named = (node: Node, name: string): Node[] =>
  node.name === name ? [node] : node.children.flatMap((child) => named(child, name));
const part = (level: Hunt, name: string): Node => named(level.node, name)[0]!;

/** A level that is changed before it begins. */
async function playChanged<L extends Hunt>(id: number, change: (level: L) => void) {
  const played = await play<L>(id);
  played.level.node.destroy();
  const root = instantiate(ResourcesMag.instance.imageData[`level${id}prefab/level`] as Prefab);
  const level = root.components[0] as L;
  change(level);
  game.world.root.addChild(root).setPosition(375, 667);
  run(0.1);
  return { ...played, level };
}

test.each([
  // level, a right character, what it costs, wrong ones, what the answer rings, ring of a find, seconds to the popup
  [4, '王', 0, 5, 0, 0xff0000, 0.5],
  [10, '冰', 0, 6, 0, 0xff0000, 0.5],
  [141, '缩', 5, 8, 8, 0xff0000, 2],
  [144, '西', 5, 7, 7, 0xff7f00, 0.5],
  [146, '悟', 5, 8, 8, 0xff0000, 0.5],
  [155, '夜', 5, 9, 9, 0xff0000, 0.5],
])('level %i: a miss, the answer and the win', async (id, right, cost, count, ringed, color, after) => {
  const { level, told, heard } = await play<TypoHunt>(id);
  run(1.2);
  finger(part(level, right));
  expect([999 - level.timeDie, heard.includes('错误')]).toEqual([cost, cost > 0]);

  const wrong = wrongCells(level.node);
  const rings = wrong.map((cell) => cell.child('Circle'));
  game.events.emit(GameEventName.LOOK_ANSWER);
  expect([level.maxAnswerCount, rings.filter((ring) => ring.active).length]).toEqual([count, ringed]);

  for (const cell of wrong) level.OnAnswer(cell);
  expect(new Set(rings.map((ring) => ring.color))).toEqual(new Set([color]));
  run(after - 0.1);
  expect(told).toEqual([]);
  run(0.2);
  expect(told).toEqual(['open gamesucess']);
});

test.each([
  [10, 999_999],
  [126, 60],
  [141, 60],
  [142, 60],
])('level %i: when time is up, three videos leave %i seconds', async (id, seconds) => {
  const { level, told } = await play<Hunt>(id);
  level.give({ gameStartFlag: true, timeDie: 1 });
  run(1);
  expect(told).toEqual(['open gameconfirm']);
  level.VideoCallBack(false, 3);
  expect(level.timeDie).toBe(seconds);
});

test.each([
  ['the third miss restarts, once', false, '0', 'restart'],
  ['misses after the last find do not take the win', true, '3', 'open gamesucess'],
])('%s', async (_, won, lives, outcome) => {
  const { level, told } = await play<LivesHunt>(4);
  if (won) for (const cell of wrongCells(level.node)) finger(cell);
  for (const right of '王老师请') finger(part(level, right));
  run(0.6);
  expect([level.failLabel?.text, told]).toEqual([lives, [outcome]]);
});

test('a text in sections tells how many wrong characters it has, whatever is tapped', async () => {
  const { level } = await play<LineHunt>(10);
  for (const character of '冰箱里的羔') finger(part(level, character));
  expect([level.failLabel?.text, level.AnswerNum, level.decided]).toEqual(['6', 1, false]);
});

test.each([
  ['无', '毋', 'baseZiItem_Click', ['zi_true', 'Circle']],
  ['错', '对', '无', ['zi', 'zi_true', 'Circle']],
])('%s for %s, from the template %s, shows %j when it is found', async (shown, right, name, left) => {
  const { level } = await playChanged<LineHunt>(10, (level) => {
    level.baseZiItem_Click.name = name;
    level.levelData = { Quest: [[shown]], Answer: [[right]] };
  });
  const [cell] = wrongCells(level.node) as [Node];
  finger(cell);
  expect(cell.children.flatMap((child) => (child.active ? child.name : []))).toEqual(left);
});

test('a bubble grows with its message, and a cell that is shaken twice keeps its place', async () => {
  const { level } = await playChanged<ChatHunt>(141, (level) => {
    level.ziJson = chatFile([['A', '一二三四五六七八九十百千错{对}']]);
  });
  const bubble = level.ziFather.children[0]!;
  const { width, height } = bubble.child('box');
  expect([width, height, bubble.height]).toEqual([390, 96, 110]);
  const cell = part(level, '二');
  const place = [cell.x, cell.y];
  finger(cell);
  run(0.05);
  finger(cell);
  run(0.3);
  expect([cell.x, cell.y]).toEqual(place);
});

test('the menu slides open unless a finger stops it, and the pay slip rises', async () => {
  const scrolled = async (id: number, meanwhile = (): void => {}): Promise<number> => {
    const content = (await play<TypoHunt>(id)).level.ziFather.parent!;
    run(0.6);
    meanwhile();
    run(2.5);
    return content.y;
  };
  expect(await scrolled(144)).toBe(1230);
  expect(await scrolled(144, () => finger({ x: 30, y: 400 }))).toBeLessThan(1000);
  expect(await scrolled(146)).toBe(420 + 150);
});

test('as level 121 the menu has two more wrong characters in its pictures', async () => {
  const { level } = await playChanged<Level_144>(144, (level) => {
    level.levelNum = 121;
    for (const x of [-100, 100])
      level.touchList.addChild(level.baseZiItem_Click2.clone()).setPosition(x, -100).active = true;
  });
  const [first, second] = level.touchList.children as [Node, Node];
  finger(first);
  game.events.emit(GameEventName.LOOK_ANSWER);
  expect([level.titleLab?.text, second.child('Circle').color]).toEqual(['剩余错别字:1/9', 0x00ff00]);
});

test('the dishes of an order stand between its printed rows', async () => {
  const { level } = await play<TypoHunt>(155);
  const rows = level.ziFather.children.map(({ name }) => name);
  expect(rows).toEqual(['店名', '地址', '第一道', ...Array<string>(5).fill('muneItem'), '备注', '结尾']);
});

test('a word of the list counts or costs at its first tap only', async () => {
  const { level } = await play<Level_126>(126);
  for (const word of ['大葱', '大葱', '波菜', '波菜']) finger(part(level, word));
  run(0.5);
  const shown = part(level, '波菜').need(Label).text;
  expect([level.timeDie, level.titleLab?.text, shown]).toEqual([994, '剩余错字：1/9', '菠菜']);
});

test('a list without a wrong word is won', async () => {
  const { told } = await playChanged<Level_126>(126, (level) => {
    level.levelJsonData = { originWord: [['葱', '1元']], showWord: [['葱', '9元']] };
  });
  run(2);
  expect(told).toEqual(['open gamesucess']);
});

test('in a picture the first miss and a drag are free, and the ring of the answer turns red at a find', async () => {
  const { level } = await play<level_142>(142);
  const spot = part(level, '按');
  finger(level.showMask);
  finger(level.showMask, spot);
  expect([level.timeDie, level.AnswerNum]).toEqual([999, 0]);
  game.events.emit(GameEventName.LOOK_ANSWER);
  finger(spot);
  finger(spot);
  const rings = level.circleNode.children.map(({ color }) => color);
  expect(rings).toEqual([0xff0000, ...Array<number>(7).fill(0x00ff00)]);
  expect([level.timeDie, level.AnswerNum, part(level, '安').active]).toEqual([994, 1, true]);
});

test.each([
  [142, 0.75],
  [95, 1.5],
])('as level %i the picture comes to rest at %d times its size', async (levelNum, scale) => {
  const { level } = await playChanged<level_142>(142, (level) => level.give({ levelNum }));
  run(1.6);
  expect(level.showImg.scale).toBe(scale);
});

test('laying out a picture puts the hotspots onto their marks and prints its data', async () => {
  const { level } = await play<level_142>(142);
  const log = vi.spyOn(console, 'log').mockReturnValue();
  part(level, '安').setPosition(10.3, 20.1);
  level.checkOutAndXY();
  expect([part(level, '按').x, part(level, '按').y]).toEqual([10.5, 20]);
  expect(log).toHaveBeenCalledWith(JSON.stringify(level.ziJson.Quest));
});
