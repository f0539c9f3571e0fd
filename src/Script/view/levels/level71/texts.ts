/*
 * Holds the level's texts for the player, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '穿越到唐朝，你能活几集',
  succesTx: '想了想,还是家里有手纸',
  levelTip: '电视剧里演的别信；皇上姓李，苏轼是宋朝人',
} satisfies LevelTexts;
