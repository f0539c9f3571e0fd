/*
 * Draws words over the character grids of levels 13 and 14 and checks the data behind them. The
 * helper moves a finger from cell to cell and reports what is still lit afterwards, so one call
 * shows the result of a stroke together with the words found before. The tests follow the sounds,
 * the clock and the announcer of level 14 along with it.
 */
import { expect, test } from 'vitest';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { LinkGame } from '#script/view/kinds/SpellWords/LinkGame.ts';
import { finger, play, run } from '../../playing.ts';

async function grid(id: number) {
  const { level, heard } = await play<LinkGame>(id);
  const cell = (character: string) => level.layout.child(character);
  /** Draws over the characters and tells which of them stay lit. */
  const draw = (characters: string): string => {
    const [first = '', ...others] = characters;
    finger(cell(first), ...others.map((character) => cell(character).toWorld()));
    // The names come in the order of the grid, not of the drawing, and white cells are left out.
    return level.layout.children
      .flatMap(({ name, children }) => (children[0]?.color === 0xffffff ? [] : [name]))
      .join('');
  };
  return { level, heard, draw };
}

test.each([13, 14])(
  'every word of level %i stands in its grid once, and none takes a character from another',
  async (id) => {
    const { level } = await grid(id);
    const { shuzi, chengyu } = level.levelData;
    const columns = shuzi[0]?.length ?? 0;
    const characters = shuzi.join('');
    expect(new Set(characters).size).toBe(characters.length);
    expect([...chengyu.join('')].sort()).toEqual([...characters].sort());
    for (const word of chengyu) {
      const places = [...word]
        .map((c) => characters.indexOf(c))
        .map((i) => [i % columns, Math.floor(i / columns)] as const);
      // Neighbours are 1 apart. A diagonal step gives 1 + 1 = 2, and in five columns the cells 4
      // and 5 give 4 + 1 = 5, though they follow each other in the text.
      const steps = places.slice(1).map(([x, y], i) => Math.abs(x - places[i]![0]) + Math.abs(y - places[i]![1]));
      expect(steps, word).toEqual(steps.map(() => 1));
    }
  },
);

test('a word grows from cell to neighbouring cell, shrinks on the way back, and costs time when there is none', async () => {
  const { level, heard, draw } = await grid(13);
  expect([draw('落鸡'), heard.at(-1), level.timer.seconds]).toEqual(['', '错误', 994]); // 鸡 lies diagonally below
  expect(draw('足落汤鸡')).toBe(''); // the end of a row is no neighbour of its beginning
  expect(level.timer.seconds).toBe(989);
  // Going back to 汤 takes 守 off, and the word goes on from there.
  expect(draw('落汤守汤鸡')).toBe('落汤鸡');
  expect(heard).toContain('落汤鸡');
  expect([draw('落替罪羊'), draw('鸡')]).toEqual(['落替罪汤鸡羊', '落替罪汤鸡羊']); // found cells are out of play
  expect(level.timer.seconds).toBe(989);
});

test('the last word wins when its sound is over, and the kept videos lengthen the next try', async () => {
  GlobalData.llk_videoCount = 2;
  const { level, heard, draw } = await grid(13);
  // The level has read the count by now: two videos made 999 + 180 = 1179. Back at 0, it cannot
  // lengthen the tries of later tests.
  GlobalData.llk_videoCount = 0;
  expect(level.timer.seconds).toBe(1179);
  for (const word of level.levelData.chengyu) draw(word);
  // A clip shorter than 2 seconds still makes the win wait for 2.
  const wait = Math.max(2, level.voice.seconds('替罪羊'));
  run(wait - 0.1);
  expect(heard).not.toContain('open gamesucess');
  run(0.2);
  expect(heard).toContain('open gamesucess');
});

test('where somebody announces the words, no other counts or costs anything', async () => {
  const { level, heard, draw } = await grid(14);
  const [first = '', , third = ''] = level.levelData.chengyu;
  const announcer = level.announcer!;
  finger(announcer.node);
  run(0.1);
  expect([heard.at(-1), announcer.looks.child('playFlag').active]).toEqual([first, true]);
  // The third word is refused while the first is announced, without any loss of time.
  expect([draw(third), level.timer.seconds, announcer.looks.child('别急').active]).toEqual(['', 999, true]);
  run(2);
  expect(announcer.looks.child('showSprite').active).toBe(true);
  expect(draw(first)).not.toBe('');
  for (const word of level.levelData.chengyu) draw(word);
  // Emptied in place, as new sounds go into this same array.
  heard.length = 0;
  finger(announcer.node); // he has nothing more to say
  expect(heard).toEqual([]);
});
