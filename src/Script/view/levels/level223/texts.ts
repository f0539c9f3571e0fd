/*
 * Holds the level's title, its success message and its hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮助大嫂荒漠求生',
  succesTx: '不愧是大嫂这么冷静',
  levelTip: '按住炸弹滑出至小姐姐身体外的区域扔掉炸弹',
} satisfies LevelTexts;
