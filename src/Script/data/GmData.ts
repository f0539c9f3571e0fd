import { gameCfg } from './GameCfg.ts';
import { GameData } from './GameData.ts';
import { GmDataKey } from './GameDataKey.ts';
import type { LevelRow } from './levels.ts';

/** 'o': reached by playing on; 'p': opened by a video. */
type LevelMark = 'o' | 'p';

/** In `leveltip`: the level has come as the next one. */
export const OFFERED = 0;

/**
 * How far the player has come. Whatever is added joins what is stored: another tab may have come further, or the start could
 * not read it.
 */
export class GmData extends GameData {
  static readonly instance = new GmData();

  /** Marks by `levelResId`, in the order in which they were first set. */
  level: Record<string, LevelMark> = {};
  /** What is unlocked of a level's help: 1 the hint, 2 the answer. Also whether it was `OFFERED`. */
  leveltip: Record<string, Record<string, 'ok'>> = {};

  initData(): void {
    for (const key of Object.values(GmDataKey)) this.getData(key);
  }

  addLevel(levelResId: string, mark: LevelMark = 'o'): void {
    this.addLevel_NoSave(levelResId, mark);
    const own = this.level;
    this.getData(GmDataKey.LEVEL);
    this.level = { ...this.level, ...own };
    this.saveData(GmDataKey.LEVEL);
  }
  /** To mark many levels: only the last one needs saving. */
  addLevel_NoSave(levelResId: string, mark: LevelMark = 'o'): void {
    this.level[levelResId] = mark;
  }

  /** Despite its name: the level is open. */
  isLevelLock(levelResId: string): boolean {
    return Boolean(this.level[levelResId]);
  }

  /** The player has been through the level: he has reached it and the one after it. */
  isPassed({ id, levelResId }: LevelRow): boolean {
    const after = gameCfg.gmData[id % gameCfg.gmData.length];
    return this.level[levelResId] === 'o' && this.level[after?.levelResId ?? ''] === 'o';
  }

  /** Index of the level reached last by playing on. */
  getNowLevel(): number {
    const last = Object.keys(this.level)
      .reverse()
      .find((key) => this.level[key] === 'o');
    return Math.max(
      0,
      gameCfg.gmData.findIndex((row) => row.levelResId === last),
    );
  }

  setLevelTip(levelResId: string, n: number): void {
    this.leveltip[levelResId] = { ...this.leveltip[levelResId], [n]: 'ok' };
    const own = this.leveltip;
    this.getData(GmDataKey.LEVELTIP);
    for (const [id, unlocked] of Object.entries(own)) this.leveltip[id] = { ...this.leveltip[id], ...unlocked };
    this.saveData(GmDataKey.LEVELTIP);
  }
  /** Despite its name: unlock n of the level is there. */
  isLock(levelResId: string, n: number): 'ok' | false {
    return this.leveltip[levelResId]?.[n] ?? false;
  }
}
