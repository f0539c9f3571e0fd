/*
 * Supplies the level's title, success text and tip, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '完成整个故事',
  succesTx: '当年怎么上的位,如今就怎么让位',
  levelTip: '女领导的表情与男职员的表情',
} satisfies LevelTexts;
