/*
 * The words of level 57: title, closing line and tip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '选出所有正确答案',
  succesTx: '鱼之大一锅炖不下',
  levelTip: '名字带鱼的未必是鱼，章鱼有三颗心脏',
} satisfies LevelTexts;
