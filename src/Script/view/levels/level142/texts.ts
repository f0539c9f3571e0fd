import type { LevelTexts } from '#script/data/LevelTexts.ts';

/**
 * The eight in the hint is the number of braces in `signs`.
 */
export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '招牌全改对了,油漆钱另算',
  levelTip: '一共八个，小牌子和横幅上也有；两指可以放大',
} satisfies LevelTexts;
