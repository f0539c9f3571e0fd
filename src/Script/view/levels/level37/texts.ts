/*
 * The texts of level 37; the tip hints at two mistakes.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '求救信里找出7个错别字',
  succesTx: '批改完毕,已扔回海里重写',
  levelTip: '岛该用哪个量词？见面问冷暖，用的是太阳，不是嘴。',
} satisfies LevelTexts;
