/*
 * Holds the title, success message and hint of this level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '分析所有线索，并保护好自己',
  succesTx: '修了一根水管,捡回一条命和一个老婆',
  levelTip: '大妈墙上的手工锯',
} satisfies LevelTexts;
