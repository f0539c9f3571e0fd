/*
 * Supplies the title, success line and hint shown for level 117.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '相亲里找出18个字',
  succesTx: '条件拆开看,缘分凑着来',
  levelTip: '两张纸上的笔画可以一起点：“木”配“木”，“目”配“丁”。',
} satisfies LevelTexts;
