import { type LevelCategory, type LevelRow, levels, levelTypes } from './levels.ts';
import { settings } from './settings.ts';

/** The game configuration as built in. */
export interface GameCfg {
  cfgVersion: number;
  /** Of the tables that came from the CDN. */
  version?: number;
  commonData: { boatSpeed: number };
  /** The level table. */
  gmData: LevelRow[];
  levelTypeData: LevelCategory[];
}
export const gameCfg: GameCfg = {
  cfgVersion: 1073,
  commonData: { boatSpeed: 60 },
  gmData: levels,
  levelTypeData: levelTypes,
};

/** The run-time switches. A list is text with commas between its entries. */
export const gmConfig = {
  /** Numbers of the levels whose bundles come through the remote bundle loader. */
  remoteLevel: settings.remoteLevel,
  /** The home screen offers subscriptions. */
  dingyue: false,
  /** Testers may switch ads off. */
  wuAd: true,
  /** The home screen offers to follow the maker's account. Only the ByteDance host can: elsewhere the button does nothing. */
  addGuanZhu: false,
  /** The home screen offers a desktop shortcut. */
  addTuBiao: false,
  /** Level ids that no level list shows. */
  closeLevel: settings.closeLevel,
  /** Category ids left out of the category list. */
  closeType: '',
  /** Playing costs stamina. */
  isOpenTiLi: false,
  /** One video may earn several rewards. */
  isOpenMoveVideo: true,
  /** Haggling levels show their lines in speech bubbles. */
  isOpenHQTalk: true,

  // Only scripts from outside may want to know these.
  /** The host's version of the game; start-up puts it here. */
  version: '',
  isOpenWuXianGuanQia: true,
  isOpenRank: false,
  isOpenShouCang: false,
};
