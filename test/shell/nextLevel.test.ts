import { beforeEach, expect, test, vi } from 'vitest';
import { game } from '#engine';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { cancelMove, goToLevel, leaveForList, nextLevel } from '#script/view/game/nextLevel.ts';
import { seeded } from '../../tools/workbench/run.ts';

const ALL = GlobalData.gmData.level.map(({ id }) => id);
const row = (id: number) => GlobalData.gmData.level[id - 1] as LevelRow;
const LISTED = GlobalData.gameCfg.levelTypeData[7]?.levelList ?? [];

beforeEach(() => {
  game.reset();
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockResolvedValue(true);
  GmData.instance.level = {};
  GlobalData.leftLevels.clear();
});

test.each<[string, reached: readonly number[], left: readonly number[], from: number, to: number]>([
  ['at first by number', [], [], 3, 4],
  ['the first after the last', [], [], ALL.length, 1],
  ['on from where the last visit ended', [4, 5, 6, 7], [], 3, 7],
  ['back to the one that he was called away from', [4, 5, 6, 7], [7], 3, 7],
  ['not to the one that he has left again', [4, 5, 6, 7], [7, 7], 3, 8],
  ['past one that could not be won', [4, 5, 6, 7, 8], [], 3, 8],
  ['by number again when all are done', ALL, [], 3, 4],
  ['past the one just left when all are done', ALL, [4], 3, 5],
])('the way goes %s', (_, reached, left, from, to) => {
  for (const id of reached) GmData.instance.addLevel_NoSave(`level${id}`);
  for (const id of left) GlobalData.leaveLevel(row(id));
  expect(GlobalData.getNextLevelId(from)?.id).toBe(to);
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
  ['the first page', 6],
  ['any page', LISTED.length],
])('who comes back day after day and begins on %s gets to every level, though some are too hard', async (_, tiles) => {
  const chance = seeded(1);
  const isTooHard = ALL.map(() => chance() < 0.05);
  const seen = new Set<number>();
  const begin = async () => void (GlobalData.curGameLevelId = (LISTED[Math.floor(chance() * tiles)] as number) - 1);
  const goOn = () => goToLevel(nextLevel() as LevelRow);
  for (let visit = 0; visit < 60; visit++) {
    GlobalData.leftLevels.clear();
    let move: () => Promise<unknown> = begin;
    for (let levels = 0; levels < 10; levels++) {
      await move();
      const index = GlobalData.curGameLevelId;
      seen.add(index + 1);
      const wins = !isTooHard[index];
      const stays = wins && chance() < 0.9;
      if (wins && !stays) leaveForList();
      if (!stays) GlobalData.leaveLevel(row(index + 1));
      move = stays ? goOn : begin;
    }
  }
  expect(ALL.filter((id) => !seen.has(id))).toEqual([]);
});
