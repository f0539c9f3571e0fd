/*
 * Gives the wording of the till slip puzzle, which has nine mistakes.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '单子核对无误,减肥明天再说',
  levelTip: '一共九个，菜名里四个；奶茶多了一横，邻居隔的是墙不是玉',
} satisfies LevelTexts;
