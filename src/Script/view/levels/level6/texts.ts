/*
 * Player-facing wording for level 6, with its keys checked against LevelTexts at compile time.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '错字改完了,人也该换了',
  levelTip: '一共六个；睡不着翻来覆去，那个字有车字旁',
} satisfies LevelTexts;
