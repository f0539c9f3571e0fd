import type { LevelTexts } from '#script/data/LevelTexts.ts';

/**
 * Eight marked characters in `messages`, three of them from the customer, give the hint its
 * numbers.
 */
export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '毛衣没退成,仓鼠很满意',
  levelTip: '一共八个，买家也写错了三个；着急要跺脚，不是上火',
} satisfies LevelTexts;
