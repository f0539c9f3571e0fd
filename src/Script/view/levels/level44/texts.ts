/*
 * Holds the level's texts; the hint means 王不留行 in the board's top row.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮老中医拼回11味药',
  succesTx: '十一味药抓齐了,就是没有后悔药',
  levelTip: '药名横着念或竖着念。最难认的在头一行：它有四个字，意思是“大王也留不住”。',
} satisfies LevelTexts;
