/*
 * Holds the level's wording; `satisfies` checks it against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在备备回来前整理好房间',
  succesTx: '你是懂整理房间的',
  levelTip: '这马桶咋这么脏啊——用破衣服擦拭马桶',
} satisfies LevelTexts;
