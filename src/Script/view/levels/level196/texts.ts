/*
 * Promises six stratagems and hints at the one with five characters.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '全村都懂兵法，连出6计',
  succesTx: '一本兵书,全村没一个好人',
  levelTip: '看每个人在干什么：搬走梯子、牵走羊、打草、摸鱼、扔砖头。山上看热闹的那一计有五个字，从“坐”连起。',
} satisfies LevelTexts;
