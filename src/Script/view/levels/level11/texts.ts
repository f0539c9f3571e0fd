/*
 * Holds the level's wording; its seven typos match those marked in data.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '骗子抄到第八遍,自首了',
  levelTip: '七个错字全是骗子写的；昏过去那句，音对字不对',
} satisfies LevelTexts;
