/*
 * Title, success line and hint of the chase, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '坚持70S不被追上',
  succesTx: '蚊子累瘦了一圈,大叔也是',
  levelTip: '沿着草地绕大圈，把蚊子遛成一团。满70秒后再被叮就算赢！',
} satisfies LevelTexts;
