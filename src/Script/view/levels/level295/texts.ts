/*
 * Holds the three texts of one level, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '救出老婆老妈',
  succesTx: '婆媳的事没有标准答案,孩子的成绩有',
  levelTip: '两人都很在意的事情',
} satisfies LevelTexts;
