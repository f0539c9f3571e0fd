import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '魔术',
  succesTx: '你的心思,全写在牌上了',
  levelTip: '心里记住一张牌，三次都如实点出它在哪一列。',
} satisfies LevelTexts;
