/*
 * Plays spelling levels with a simulated finger and checks what stays lit, what is logged and how
 * the clock changes. `grid` starts a level by its number, while one test builds its own and
 * replaces its data file; `handsOn` gives both the same tools. Strokes change the level, so order
 * matters, also within an array that is handed to `expect`.
 */
import { expect, test } from 'vitest';
import { game, Sprite } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { LinkGame } from '#script/view/kinds/SpellWords/LinkGame.ts';
import { spellLevel } from '#script/view/kinds/SpellWords/prefab.ts';
import { finger, type Played, play, playPrefab, run } from '#test/playing.ts';

const grid = async (id: number) => handsOn(await play<LinkGame>(id));
function handsOn({ level, log }: Played<LinkGame>) {
  const cell = (character: string) => level.layout.child(character);
  /** Draws over the characters and tells which of them stay lit. */
  const draw = (characters: string): string => {
    const [first = '', ...others] = characters;
    finger(cell(first), ...others.map((character) => cell(character).toWorld()));
    // The answer comes in the order of the grid, not of the stroke, and also holds the cells of
    // words found earlier.
    return level.layout.children.flatMap((cell) => (cell.child('bg').opacity ? [cell.name] : [])).join('');
  };
  return { level, log, draw, words: Object.keys(level.levelData.chengyu) };
}

test.each([13, 14, 21, 60, 83, 125, 196])(
  'every word of level %i stands in its grid once, and none takes a character from another',
  async (id) => {
    const { level, words } = await grid(id);
    expect(level.illustrations?.children.map(({ name }) => name)).toEqual(words);
    expect(Object.values(level.levelData.chengyu)).toEqual(words.map((word) => level.voice.seconds(word)));
    const columns = level.HorizontalNum;
    const characters = level.levelData.shuzi.join('');
    expect(new Set(characters).size).toBe(characters.length);
    expect([...words.join('')].sort()).toEqual([...characters].sort());
    for (const word of words) {
      const places = [...word]
        .map((c) => characters.indexOf(c))
        .map((i) => [i % columns, Math.floor(i / columns)] as const);
      // `slice(1)` shifts the index, so `places[i]` is the cell before. With 9 columns, indexes 8
      // and 9 are [8, 0] and [0, 1], a distance of 9: a word cannot run on from one row into the
      // next.
      const steps = places.slice(1).map(([x, y], i) => Math.abs(x - places[i]![0]) + Math.abs(y - places[i]![1]));
      expect(steps, word).toEqual(steps.map(() => 1));
    }
  },
);

test('a word grows from cell to neighbouring cell, shrinks on the way back, and costs time when there is none', async () => {
  const { level, log, draw } = await grid(13);
  expect([draw('落鸡'), log.at(-1), level.timeDie]).toEqual(['', '错误', 994]); // 鸡 lies diagonally below
  expect(draw('足落汤鸡')).toBe(''); // the end of a row is no neighbour of its beginning
  expect(level.timeDie).toBe(989);
  // Back on 汤, that cell is the one before last, so 守 is taken off the trail before 鸡 joins it.
  expect(draw('落汤守汤鸡')).toBe('落汤鸡');
  expect(log).toContain('落汤鸡');
  // A locked cell no longer listens, so the stroke on 鸡 alone leaves the trail empty, and that
  // costs no time.
  expect([draw('落替罪羊'), draw('鸡')]).toEqual(['落替罪汤鸡羊', '落替罪汤鸡羊']); // found cells are out of play
  expect(level.timeDie).toBe(989);
});

test.each([
  // the words are heard, the seconds of the last, and when the level is won
  [true, '5', 5],
  [true, 1.5, 2],
  [false, 5, 2],
])('with selfSound %s a last word of %s seconds wins after %i', async (selfSound, seconds, wait) => {
  const spec = spellLevel(LinkGame, { rows: ['一二', '三四'], place: null, selfSound });
  // This replaces the characters of `rows`, of which only the size of 2 by 2 remains: 山水 above 月风.
  // 山月 has 0 seconds and is refused although its cells touch.
  const file = { shuzi: [...'山水月风'], chengyu: { 山月: 0, 山水: 1, 风月: seconds } };
  const { log, draw } = handsOn(await playPrefab(spec, { 'json/levelData': file }));
  expect([draw('山月'), draw('山水'), draw('风月')]).toEqual(['', '山水', '山水月风']);
  expect(log.includes('风月')).toBe(selfSound);
  // A heard word holds back the win for its 5 seconds, but one of 1.5 still takes 2, as does a
  // word that is not heard.
  run(wait - 0.1);
  expect(log).not.toContain('open gamesucess');
  run(0.2);
  expect(log).toContain('open gamesucess');
});

test('kept videos lengthen the next try, and a level that is left leaves no cell listening', async () => {
  GlobalData.llk_videoCount = 2;
  const { level } = await grid(13);
  expect([level.timeDie, game.events.listens(GameEventName.LEVEL13_SELECT)]).toEqual([1179, true]);
  // Destroying the node disables its cells, and each then drops its listeners in `onDisable`.
  level.node.destroy();
  expect(game.events.listens(GameEventName.LEVEL13_SELECT)).toBe(false);
});

test('where somebody announces the words, no other counts or costs anything; a picture stands for its character', async () => {
  const { level, log, draw, words } = await grid(14);
  const [first = '', , third = ''] = words;
  const guest = level.playSoundBtn!;
  const hen = level.layout.child('鸡');
  expect([hen.child('zi').active, !!hen.child('showSprite').need(Sprite).picture]).toEqual([false, true]);
  finger(guest);
  finger(guest); // he is still speaking
  expect([log, guest.child('playFlag').active, level.playSoundTime?.text]).toEqual([[first], true, '1.7']);
  const ordered = guest
    .child('playFlag')
    .child('要的')
    .children.filter(({ active }) => active);
  expect(ordered.map(({ name }) => name)).toEqual([first]);
  log.length = 0;
  // `third` is a word of the grid but not the one announced, so it neither stays lit nor is
  // punished.
  expect([draw(third), level.timeDie, log.includes('错误')]).toEqual(['', 999, false]);
  // No tap comes between the words, so they must be drawn in the order in which they fall due.
  for (const word of words) draw(word);
  log.length = 0;
  finger(guest); // he has nothing more to say
  expect([level.hasEnded, log]).toEqual([true, []]);
});

test('a second video at the button is worth more than the first', async () => {
  const { level } = await grid(13);
  const seconds = [1, 2].map((videos) => {
    const before = level.timeDie;
    level.VideoCallBack(true, videos);
    return level.timeDie - before;
  });
  expect(seconds).toEqual([180, 300]);
});
