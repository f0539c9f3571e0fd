/*
 * Wording for a level where every answer leads to the end.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '千里姻缘一线牵',
  succesTx: '心诚则灵',
  levelTip: '怎么答都对，心诚则灵',
} satisfies LevelTexts;
