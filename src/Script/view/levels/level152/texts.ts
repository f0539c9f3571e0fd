/*
 * Holds the words of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

/**
 * The ten of the title include the helpers, who appear late.
 */
export default {
  levelTitle: '科举考场，找出10处作弊',
  succesTx: '本届状元：那个打瞌睡的老爷爷',
  levelTip: '先点手机，帮手就会爬上屋顶。发簪和屋脊上也有名堂。',
} satisfies LevelTexts;
