/*
 * Holds the title, tip and closing words; the 5 in the title must equal the number of braced
 * corrections in data.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '大哥背上，找出5个错别字',
  succesTx: '改好了,大哥这辈子也看不见',
  levelTip: '第一句说的是烈马；刀该插在肋骨上；认输要下拜',
} satisfies LevelTexts;
