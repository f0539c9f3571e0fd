/*
 * Plays boards of blocks with a simulated finger and checks where the blocks come to lie, what
 * reaches the log and when the end opens. `handsOn` wraps a played level in helpers that find
 * places through its data file and blocks through their labels, so that the tests can speak of
 * characters instead of coordinates. The small board `bent` is first compared as plain data and
 * then played as a level of its own.
 */
import { expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import { level_105 } from '#script/view/kinds/FitBlocks/level_105.ts';
import type { level145 } from '#script/view/kinds/FitBlocks/level145.ts';
import { blockLevel } from '#script/view/kinds/FitBlocks/prefab.ts';
import { IN_TRAY } from '#script/view/kinds/FitBlocks/tray.ts';
import { blockFile, charactersOf, groupedBy } from '#script/view/kinds/FitBlocks/WordBlocks.ts';
import { finger, type Played, play, playPrefab, run } from '#test/playing.ts';

const board = async (id: number) => handsOn(await play<level_105>(id));
function handsOn({ level, log }: Played<level_105>) {
  const characters = charactersOf(level.levelData);
  // Takes the first match in reading order, so a character that stands twice on a board is only
  // reached at its first place.
  const place = (character: string): Node => {
    const { xIndex, yIndex } = characters.find(({ ziStr }) => ziStr === character)!;
    return level.Layout.child(`${yIndex}_${xIndex}`);
  };
  const color = (character: string): number => place(character).child('Bg').color;
  const block = (character: string): Node =>
    level.ChooseNodeList.children.find((node) => node.all(Label)[0]?.text === character)!;
  /** Takes a block by its first character to the place of another, and so far beside it. */
  const put = (character: string, to = character, dx = 0): Node => {
    const node = block(character);
    // A block hangs on its first cell, so aiming at a place brings that cell there and the others
    // follow.
    finger(node.child('di'), place(to).toWorld({ x: dx, y: 0 }));
    return node;
  };
  return { level, log, characters, color, block, place, put };
}

test.each([44, 105, 109, 111, 209])('each word of level %i lacks something that lies on a block', async (id) => {
  const { level, characters } = await board(id);
  const words = groupedBy(characters, 'nameId');
  // `charactersOf` drops empty entries, so equal counts mean that no place is without a character.
  expect(characters).toHaveLength(level.Layout.children.length);
  // Printed characters have `answerId` -1; a word made only of them would be complete before a
  // block is moved.
  expect(words.filter((word) => word.every(({ answerId }) => answerId < 0))).toEqual([]);
  expect([words.length <= 18, level.ChooseNodeList.children.length <= 14]).toEqual([true, true]);
});

test('a block stays where all its cells find a gap, and can be taken off until a word holds it', async () => {
  const { level, log, color, put, place, block } = await board(105);
  const home = { x: block('昭').x, y: block('昭').y };
  const isHome = (node: Node): boolean => node.x === home.x && node.y === home.y && node.scale === IN_TRAY;
  expect(isHome(put('昭', '展'))).toBe(true); // below it 迁 is printed
  expect(isHome(put('昭', '昭', 60))).toBe(true);
  expect(isHome(put('昭', '君'))).toBe(false); // a gap is a gap
  expect(isHome(put('义', '君'))).toBe(false); // where it hangs beside the other
  // No word is complete yet, so a touch is enough to send the block back to the tray.
  finger(block('昭').children[0]!);
  expect(isHome(block('昭'))).toBe(true);
  const second = block('昭').children[1]!;
  const under = place(second.all(Label)[0]!.text);
  finger(second, under); // whichever cell is touched, the first one lies under the finger
  expect(block('昭').toWorld()).toEqual(under.toWorld());
  finger(second);
  expect(log).not.toContain('成功');
  put('昭');
  put('佘');
  expect(log.filter((sound) => sound === '成功')).toHaveLength(2); // 武松 and 展昭 at once
  run(0.5);
  // 武 and 松 share a word and therefore a colour; 展 belongs to the other word.
  expect([color('武'), color('松'), color('展')]).toEqual([0xf5e9a3, 0xf5e9a3, 0xaac9f2]);
  const { x, y } = block('佘');
  // Its word is complete now, so dragging must leave the block where it lies.
  finger(block('佘').children[0]!, { x: 100, y: 100 });
  expect([block('佘').x, block('佘').y, level.timeDie]).toEqual([x, y, 999]);
});

test('taking a block is silent, and the clock is blank until its first second', async () => {
  const { level, log, block } = await board(105);
  expect(level.time?.text).toBe('');
  finger(block('昭').child('di'));
  expect(log).toEqual([]);
  run(1);
  expect(level.time?.text).toBe('时间:998');
});

/**
 * 令狐冲 starts at the top middle, goes left to 狐 and down to 冲; 杨过 runs from right to left. Block 1
 * holds 狐 and 冲, block 2 holds 过, and the dots leave 令 and 杨 printed.
 */
const bent = { words: ['令狐冲', '杨过'], board: ['狐令　', '冲过杨'], blocks: ['1..', '12.'] };

test('words that turn corners or run backwards are written to the file', () => {
  expect(blockFile(bent).gameArray).toEqual([
    ['狐_1_2_1', '令_1_1', ''],
    ['冲_1_3_1', '过_2_2_2', '杨_2_1'],
  ]);
});

// The wait is one second longer than what `announce` returns: without a `SoundTime` it returns 1
// and the end opens after 2, with 3 it opens after 4.
test.each([
  [undefined, 2],
  [3, 4],
])('nobody reads along, and with a sound of %s seconds the last word wins after %i', async (seconds, wait) => {
  // `blockLevel` writes its file without seconds, so the one that has them is handed over under
  // the same name.
  const spec = blockLevel(level_105, { board: bent, place: null });
  const { log, put } = handsOn(await playPrefab(spec, { 'json/levelData': blockFile(bent, seconds) }));
  put('狐');
  put('过');
  run(wait - 0.1);
  expect(log).not.toContain('open gamesucess');
  run(0.2);
  expect(log).toContain('open gamesucess');
});

test('a ready board reads each word out, and its last seconds need no add-time button', async () => {
  const { level, log } = await play<level145>(145);
  const [first, second] = level.ChooseNodeList.children;
  finger(first!.child('di'), level.Layout.child('1_1'));
  finger(second!.child('di'), level.Layout.child('1_4'));
  expect(log.slice(-2)).toEqual(['成功', '北京烤鸭']);
  expect(level.trophies?.child('北京烤鸭').active).toBe(true);
  // The countdown must run out without the button too: 3 seconds are left and 3.1 are played.
  level.addTimeBtn = null;
  level.timeDie = 3;
  run(3.1);
  expect(log).toContain('open gameconfirm');
});
