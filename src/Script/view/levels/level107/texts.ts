/*
 * Gives the level's title, success line and tip, type-checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '年画里藏着12句吉祥话',
  succesTx: '吉祥话都应验了,就差红包没到账',
  levelTip: '点开窗户，烟花里的字也能点，再把吉星拖上夜空；四个福字都拖到大门正中，再点门。',
} satisfies LevelTexts;
