/*
 * Holds the level's texts; the seven in the title is the number of quests.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '蚊子开饭前，考你七道题',
  succesTx: '答题这会儿,腿上多了七个包',
  levelTip: '她循着你呼出的气来，爱深色，孩子养在水里',
} satisfies LevelTexts;
