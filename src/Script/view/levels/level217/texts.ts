/*
 * Holds the title, the winning line and a tip that agrees with the rules: in a pair, 火 belongs to
 * the left point, 灵烛1 or 长明灯1.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '用汉字布置鬼喜堂',
  succesTx: '份子钱没白随,新郎当场笑活了',
  levelTip: '烛、炉、灯的左半都是火。成对的东西，火要对准左边那一个。',
} satisfies LevelTexts;
