/*
 * Supplies the level's wording; the hint's five matches the marked characters.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '圣旨改好了,皇上又睡着了',
  levelTip: '一共五个，从右往左读；第一句就有，“绝不宽恕”那句也有',
} satisfies LevelTexts;
