/*
 * Holds the level's texts; the 14 in the title is plain text and doesn't follow the wins given to
 * the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '雷字里找出14个字',
  succesTx: '雷声挺大,雨点真小',
  levelTip: '上半边是一种天气；再借下面的三笔，天就更冷了。',
} satisfies LevelTexts;
