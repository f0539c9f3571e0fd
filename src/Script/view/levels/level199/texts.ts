/*
 * Gives the level its wording; satisfies makes a missing field a compile error.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '真假美猴王',
  succesTx: '火眼金睛！,如来都省得出场了',
  levelTip: '真悟空嘴不甜，可句句都是真事。一局里两只猴子不换位置，重来可就说不准了。',
} satisfies LevelTexts;
