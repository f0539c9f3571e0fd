/*
 * Holds the level's title, success line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在铁扇公主回来前整理好房间',
  succesTx: '夫人你听我解释',
  levelTip: '在家也得把裤子穿上来人了怎么办？',
} satisfies LevelTexts;
