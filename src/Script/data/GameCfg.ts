import { type LevelCategory, type LevelRow, levels, levelTypes } from './levels.ts';
import { settings } from './settings.ts';

/** The game configuration as built in. */
export interface GameCfg {
  cfgVersion: number;
  /** The level table. */
  gmData: LevelRow[];
  levelTypeData: LevelCategory[];
}
export const gameCfg: GameCfg = { cfgVersion: 1073, gmData: levels, levelTypeData: levelTypes };

/** The run-time switches. A list is text with commas between its entries. */
export const gmConfig = {
  /** Numbers of the levels whose bundles come through the remote bundle loader. */
  remoteLevel: '',
  /** The home screen offers subscriptions. */
  dingyue: false,
  /** Testers may switch ads off. */
  wuAd: true,
  /** The home screen offers to follow the maker's account. */
  addGuanZhu: false,
  /** The home screen offers a desktop shortcut. */
  addTuBiao: false,
  /** Level ids that no level list shows: those not built yet are among them. */
  closeLevel: [settings.closeLevel, ...levels.filter((row) => !row.built).map((row) => row.id)].filter(Boolean).join(),
  /** Category ids left out of the category list. */
  closeType: '',
  /** Playing costs stamina. */
  isOpenTiLi: false,
  /** One video may earn several rewards. */
  isOpenMoveVideo: true,
  /** Haggling levels show their lines in speech bubbles. */
  isOpenHQTalk: true,
};
