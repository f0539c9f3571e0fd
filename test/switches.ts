/** Tests play with these switches, whatever the deployment wants. */
import { gmConfig } from '#script/data/GameCfg.ts';

Object.assign(gmConfig, {
  dingyue: false,
  wuAd: true,
  addGuanZhu: false,
  addTuBiao: false,
  closeType: '',
  isOpenTiLi: false,
  isOpenMoveVideo: true,
  isOpenHQTalk: true,
} satisfies Partial<typeof gmConfig>);
