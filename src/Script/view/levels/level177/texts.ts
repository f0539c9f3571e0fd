/*
 * Holds the level's title, success line and tip, checked against LevelTexts by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10处装病的破绽',
  succesTx: '妈妈拿起鸡毛掸子,病当场就好了',
  levelTip: '把黄枕头向左划两次。留意书名，看看桌上的盆栽喝了什么。',
} satisfies LevelTexts;
