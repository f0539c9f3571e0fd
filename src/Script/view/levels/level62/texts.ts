/*
 * Words of the market level; its tip helps with questions 3 and 5.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '选出所有正确答案',
  succesTx: '我又不买菜你问我这些？',
  levelTip: '一斤是500克，圆脐的是母蟹',
} satisfies LevelTexts;
