/*
 * The texts of level 35; the tip explains four doodles.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '摆放到正确位置',
  succesTx: '十针下去全通了,手也成了仙人掌',
  levelTip: '学徒把穴位名画在了手上：锁是“关”，红中是“中”，钱是“商”，一点点水是“少泽”',
} satisfies LevelTexts;
