/*
 * The words of level 55: title, closing line and tip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '大圣退休，找出10件法宝',
  succesTx: '大圣：不打妖怪了，俺只打太极',
  levelTip: '大圣耳朵里有东西：连点他的头三下。丹炉能点开，再看看桌脚和他的鞋。',
} satisfies LevelTexts;
