/*
 * Holds the title, the success line and the hint of level 191.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '车贴里找出6个错别字',
  succesTx: '车贴全对了,车还没打着火',
  levelTip: '每张车贴错一个；请人原谅，要的是涵养，不是信函',
} satisfies LevelTexts;
