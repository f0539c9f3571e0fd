/*
 * Holds the level's texts; the tip is the first two answers.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '识别所有暗号',
  succesTx: '暗号全部破译,钱包保住了',
  levelTip: '在吗，在',
} satisfies LevelTexts;
