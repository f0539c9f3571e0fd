/*
 * Gives level 146 its wording; the hint counts eight mistakes and tells where three are, so it
 * must follow the slip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '工资条没错了,大圣要闹天宫了',
  levelTip: '一共八个，职位里就有一个；“偷吃”那一栏有两个',
} satisfies LevelTexts;
