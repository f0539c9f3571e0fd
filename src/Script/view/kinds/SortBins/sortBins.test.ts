/*
 * Sorts words in a small level from `sortLevel`, two bins with one word each. `depot` holds both
 * words still by a long delay, so tests can drag them by name or release one by setting its
 * `delayTime` to 0.
 */
import { expect, test, vi } from 'vitest';
import { card } from '#art/kit/index.ts';
import { game } from '#engine';
import { Level_9 } from '#script/view/kinds/SortBins/Level_9.ts';
import { LevelItem_9 } from '#script/view/kinds/SortBins/LevelItem_9.ts';
import { sortLevel } from '#script/view/kinds/SortBins/prefab.ts';
import { finger, playPrefab, run } from '#test/playing.ts';

/** Two words that wait side by side in the lane. */
async function depot() {
  const bins = ['甲', '乙'].map((name) => ({ name, words: [name], shows: [] }));
  const spec = sortLevel(Level_9, { scene: [], bins, binsAt: 300, lane: { bottom: 0, step: 100 }, tile: card() });
  const played = await playPrefab<Level_9>(spec);
  const { itemFather, endItemFather } = played.level;
  itemFather.all(LevelItem_9).forEach((item, i) => {
    item.delayTime = 99;
    item.node.x = i * 200;
  });
  const drop = (word: string, bin: string) => finger(itemFather.child(word), endItemFather.child(bin));
  return { ...played, drop, tile: itemFather.child('甲') };
}

test.each([
  [true, '3', ['open gameRelive']],
  [false, '0', ['open gameRelive', 'restart']],
])('after the third mistake, revived: %s', async (revived, lives, outcome) => {
  const { level, events, dare, drop } = await depot();
  drop('乙', '乙');
  // A wrong drop puts the word back, so the same one can fail three times.
  for (let i = 0; i < 3; i++) drop('甲', '乙');
  dare(revived);
  expect([level.failLabel.text, events, level.okCount]).toEqual([lives, outcome, 1]);
});

test('a word dropped near no bin goes on from where it was, and comes round again', async () => {
  const { level, tile } = await depot();
  // Midway between bins that stand 182.5 to either side, beyond the 50 within which one takes a
  // word.
  finger(tile, { x: 375, y: 967 });
  expect([tile.x, tile.scale, level.failLabel.text]).toEqual([0, 1, '3']);
  tile.need(LevelItem_9).delayTime = 0;
  // Time to leave on the left at 150 a second, plus 0.1 s to wrap round.
  run((375 + tile.width) / 150 + 0.1);
  expect(tile.x).toBeGreaterThan(375);
});

test('a word does not set out on top of another, nor a lap behind it', async () => {
  const { level, tile } = await depot();
  level.itemFather.child('乙').need(LevelItem_9).delayTime = 1;
  const lap = (750 + 2 * tile.width) / 150;
  // The other word starts at 1 s: 1.2 is only 30 units from it, a lap later coincides with it, and
  // 4 is 450 away. Dividing by 15 undoes the factor in `drawDelay`.
  const draws = [1.2, 1 + lap, 4];
  vi.spyOn(game, 'random').mockImplementation(() => (draws.shift() ?? 0) / 15);
  const item = tile.need(LevelItem_9);
  item.StartSet('甲', 0, () => false);
  expect(item.delayTime).toBeCloseTo(4);
});
