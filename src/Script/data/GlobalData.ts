import { appVersionCfg, type ChannelRow } from './AppVersionCfg.ts';
import { gameCfg, gmConfig } from './GameCfg.ts';
import { GmData } from './GmData.ts';
import type { LevelRow } from './levels.ts';

export type { LevelCategory, LevelRow } from './levels.ts';

/** What levels remember from one try to the next, as the first try finds it. */
const memory = {
  /** Videos watched since the last success in levels where each adds 90 seconds. */
  llk_videoCount: 0,
  /** The round that level 208 is in: 1 or 2. */
  GameNum_208: 0,
  /** The guest of level 258 has come in. */
  isSceneGame: false,
  /** The player of level 233 has reached the pond. */
  isSceneGame_233: false,
  /** The last GAME_NEXT came from a failure; it was to reset the level. */
  game_fail: false,
  level10_rese: false,
  level10_jishu: 8,
  level9_roundId: 1,
};

/** What everybody knows of the present run. Nothing of it is saved. Times are in seconds. */
export const GlobalData = {
  gameCfg,
  /** `level` is the level table. */
  gmData: { level: gameCfg.gmData },
  /** The run-time switches. */
  gmConfig,
  /** All channels; where the game is deployed, and that channel's row, chosen at start-up. */
  appVersionCfg,
  curGameChannel: '',
  curPlatformCfg: null as ChannelRow | null,

  /** Index (id - 1) of the level being played. */
  curGameLevelId: 0,
  /** Index of the level with which the player went from the list into the levels. */
  firstGameLevelId: 0,
  /** The rows of the level list last opened, and the index of its category. */
  curTypeLevelList: [] as LevelRow[],
  lastSelectType: 0,
  /** The home scene opens the level list at once. */
  openLevel: false,
  /** 1: back from a level, the list opens at its page; 2: back from the fail popup; -1: done. */
  back_state: 0,
  /** A level list has been built. */
  levelLoad: false,
  /** The bundle "HomeImage" has loaded or failed to, or takes too long. */
  HomeImageLoad: false,
  /** The home scene has loaded what the game scene needs. */
  home_load: false,

  maxpower: 3,
  /** Stamina comes back: so many points every so many seconds. */
  huifutime: 600,
  huifupowercount: 1,
  /** What one video adds to a level's countdown. */
  videoAddTime: 180,
  /** What the host promises for a further video: more time, more levels, another try. */
  lookVideoStr_Time: '再看一个，多赚两分钟',
  lookVideoStr_Level: '再看一个，多开几关',
  lookVideoStr_Wrong: '再看一个，多错一次也不怕',
  /** Testers have switched ads off. */
  wuAd: false,

  /** The touch control that holds the drag under way, by its node's id. */
  touch_danyi: '',
  /** Where the player is, as far as the fortune-tellers know. */
  city: '手机屏幕前',

  ...memory,
  /** The player has left the levels: each begins as at the first try. */
  forgetTries(): void {
    Object.assign(this, memory);
  },

  /**
   * The level to play after the one with this id: the first further round that the player has not been through. Null: there is
   * no other.
   */
  getNextLevelId(id: number): LevelRow | null {
    const others = othersAfter(id);
    return others.find((row) => !GmData.instance.isPassed(row)) ?? others[0] ?? null;
  },
  /** The level before the one with this id. */
  getLastLevelId(id: number): LevelRow | null {
    return othersAfter(id).pop() ?? null;
  },
  /** The place, from 0, of the level with this id in the list last opened. */
  getIdByTypeLevelList(id: number): number {
    return this.curTypeLevelList.findIndex((row) => row.id === id);
  },
};

/** All other levels, as they come after the one with this id: the first after the last. */
function othersAfter(id: number): LevelRow[] {
  const { level } = GlobalData.gmData;
  return [...level.slice(id), ...level.slice(0, id - 1)];
}
