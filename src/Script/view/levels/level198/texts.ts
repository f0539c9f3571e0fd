/*
 * Holds the title, the success line and the hint for the player.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '牌桌上，抓出10处作弊',
  succesTx: '全桌都出千,就为赢五颗花生',
  levelTip: '你自己也不干净：把右手那张3连点三下。再看看耳朵、花盆和牌的背面。',
} satisfies LevelTexts;
