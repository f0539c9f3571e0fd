/*
 * Checks the word boards of levels 105 and 111, first as data and then under a finger that carries
 * blocks to them. The helper finds cells and blocks by their characters, and the tests drop blocks
 * through it and look at positions, colours and sounds. Finding by character works because a board
 * holds no character twice, which the first test checks.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import { IN_TRAY, type level_105 } from '#script/view/kinds/FitBlocks/level_105.ts';
import { placesOf } from '#script/view/kinds/FitBlocks/WordBlocks.ts';
import { finger, play, run } from '../../playing.ts';

async function board(id: number) {
  const { level, heard } = await play<level_105>(id);
  const { board, blocks } = level.levelData;
  const letters = board.join('');
  const color = (character: string): number => level.Layout.children[letters.indexOf(character)]!.child('Bg').color;
  const block = (character: string): Node =>
    level.ChooseNodeList.children.find(({ children }) => children[0]!.name === character)!;
  /** Takes a block by its first character to the place of another, and so far beside it. */
  const put = (character: string, to = character, dx = 0): Node => {
    const node = block(character);
    const { x, y } = level.Layout.children[letters.indexOf(to)]!.toWorld();
    // The block is held by its first cell, so that cell is what lands on the target, and `dx`
    // moves the drop aside.
    finger(node.children[0]!, { x: x + dx, y });
    return node;
  };
  return { level, heard, blocks, letters, color, block, put };
}

test.each([105, 111])(
  'all words of level %i stand on the board, and each lacks something that lies on a block',
  async (id) => {
    const { level, letters, blocks } = await board(id);
    const words = Object.keys(level.levelData.answer);
    const places = words.map((word) => placesOf(level.levelData, word));
    // Sorted, both sides must hold the same characters, so no cell is left over and none is
    // shared.
    expect([...words.join('')].sort()).toEqual([...letters].sort());
    expect(new Set(letters).size).toBe(letters.length);
    // A dot marks a cell that no block fills; a word with nothing but dots would stand finished
    // from the start.
    expect(places.filter((of) => !of.some(([y, x]) => blocks[y]![x] !== '.'))).toEqual([]);
    expect([words.length <= 18, level.ChooseNodeList.children.length <= 14]).toEqual([true, true]);
  },
);

test('a block stays where all its cells find a gap, and can be taken off until a word holds it', async () => {
  const { level, heard, color, put, block } = await board(105);
  const home = { x: block('昭').x, y: block('昭').y };
  const isHome = (node: Node): boolean => node.x === home.x && node.y === home.y && node.scale === IN_TRAY;
  expect(isHome(put('昭', '展'))).toBe(true); // below it 迁 is printed
  expect(isHome(put('昭', '昭', 60))).toBe(true);
  expect(isHome(put('昭', '君'))).toBe(false); // a gap is a gap
  expect(isHome(put('义', '君'))).toBe(false); // where it hangs beside the other
  // A tap without a move takes a lying block off again, as long as no word holds it.
  finger(block('昭').children[0]!);
  expect(isHome(block('昭'))).toBe(true);
  expect(heard).not.toContain('成功');
  put('昭');
  put('佘');
  expect(heard.filter((sound) => sound === '成功')).toHaveLength(2); // 武松 and 展昭 at once
  run(0.5);
  expect([color('武'), color('松'), color('展')]).toEqual([0xf5e9a3, 0xf5e9a3, 0xaac9f2]);
  // A found word holds this block now, so dragging it away changes nothing.
  const { x, y } = block('佘');
  finger(block('佘').children[0]!, { x: 100, y: 100 });
  expect([block('佘').x, block('佘').y, level.timer.seconds]).toEqual([x, y, 999]);
});

test('the last word wins a second after what is said about it', async () => {
  const { level, heard, put } = await board(111);
  // The loop runs over a copy, so changes to the list while blocks move cannot skip one.
  for (const block of [...level.ChooseNodeList.children]) put(block.children[0]!.name);
  const last = heard.findLast((sound) => Object.values(level.levelData.answer).includes(sound)) as string;
  // With a clip of 2 seconds the win is due at 3, and is looked for at 2.9 and 3.1.
  const wait = level.voice.seconds(last) + 1;
  run(wait - 0.1);
  expect(heard).not.toContain('open gamesucess');
  run(0.2);
  expect(heard).toContain('open gamesucess');
});
