/** The fields that `BaseData` saves, each under its own name. */
export const BaseDataKey = {
  POWER: 'power',
  HUIFUPOWERTIME: 'huifupowertime',
  WUXIANPOWER: 'wuxianpower',
  WUXIANOPENTIME: 'wuxianopentime',
  DIMOND: 'dimond',
  OPENID: 'openId',
  wuXianGuanQia: 'wuxianGuanQia',
  wuxianGQOpenTime: 'wuxianGQOpenTime',
  playGameTime: 'playGameTime',
  playGameSaveTime: 'playGameSaveTime',
} as const;

/** The fields that `GmData` saves. */
export const GmDataKey = {
  LEVEL: 'level',
  LEVELTIP: 'leveltip',
} as const;
