import { beforeEach, expect, test, vi } from 'vitest';
import { game, MemoryStorage } from '#engine';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { cancelMove, goToLevel, leaveForList, nextLevel, reachNext } from '#script/view/game/nextLevel.ts';
import { seeded } from '../../tools/workbench/run.ts';
import { launch } from './run.ts';

const ALL = GlobalData.gmData.level.map(({ id }) => id);
const LISTED = GlobalData.gameCfg.levelTypeData[7]?.levelList ?? [];

beforeEach(() => {
  game.reset();
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockResolvedValue(true);
  Object.assign(GmData.instance, { level: {}, leveltip: {} });
});

test.each<[string, reached: readonly number[], from: number, to: number]>([
  ['at first by number', [], 3, 4],
  ['the first after the last', [], ALL.length, 1],
  ['on from where the last visit ended', [4, 5, 6, 7], 3, 7],
  ['past one that could not be won', [4, 5, 6, 7, 8], 3, 8],
  ['by number again when all are done', ALL, 3, 4],
])('the way goes %s', (_, reached, from, to) => {
  for (const id of reached) GmData.instance.addLevel_NoSave(`level${id}`);
  expect(GlobalData.getNextLevelId(from)?.id).toBe(to);
});

test('a level that is not won comes once more at a later visit, and then no longer stops him', async () => {
  const storage = new MemoryStorage();
  const way: number[] = [];
  for (let visit = 0; visit < 3; visit++) {
    const { GlobalData } = await launch({ storage });
    const [{ GmData }, { ResourcesMag }, { goToLevel, nextLevel }] = await Promise.all([
      import('#script/data/GmData.ts'),
      import('#script/control/ResourcesMag.ts'),
      import('#script/view/game/nextLevel.ts'),
    ]);
    vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockResolvedValue(true);
    GmData.instance.initData();
    GlobalData.curGameLevelId = 3 - 1;
    await goToLevel(nextLevel() as LevelRow);
    way.push(GlobalData.curGameLevelId + 1);
  }
  expect(way).toEqual([4, 4, 5]);
});

test('the last level comes before the first', () => expect(GlobalData.getLastLevelId(1)?.id).toBe(ALL.length));

test('the level that counted as reached when he went to the list comes next', () => {
  GlobalData.curGameLevelId = 318 - 1;
  leaveForList();
  expect([GmData.instance.level, nextLevel()?.id]).toEqual([{ level319: 'o' }, 319]);
});

test('who leaves before the next level has come has not been through that one', () => {
  vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockReturnValue(new Promise(() => {}));
  GlobalData.curGameLevelId = 318 - 1;
  void goToLevel(nextLevel() as LevelRow);
  leaveForList();
  cancelMove(); // as the game scene does then
  expect(GmData.instance.level).toEqual({ level319: 'o' });
});

test.each([
  ['leaves what is too hard', 10, 6],
  ['begins on any page', 10, LISTED.length],
  ['closes the page there', 10, 6],
  ['plays two levels a day', 2, 6],
])('who comes back day after day and %s gets to every level', async (how, levels, tiles) => {
  const chance = seeded(1);
  const isTooHard = ALL.map(() => chance() < 0.05);
  const seen = new Set<number>();
  const begin = async () => void (GlobalData.curGameLevelId = (LISTED[Math.floor(chance() * tiles)] as number) - 1);
  const goOn = () => goToLevel(nextLevel() as LevelRow);
  for (let visit = 0; visit < 1500 / levels; visit++) {
    let move: () => Promise<unknown> = begin;
    for (let played = 0; played < levels; played++) {
      await move();
      const index = GlobalData.curGameLevelId;
      seen.add(index + 1);
      const wins = !isTooHard[index];
      const stays = wins && chance() < 0.9;
      if (!wins && how.startsWith('closes')) break;
      if (wins) reachNext(); // as the success popup does
      move = stays ? goOn : begin;
    }
  }
  expect(seen.size).toBe(ALL.length);
});
