/*
 * Supplies the level's wording, with each field checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '一百块刮成一百万',
  succesTx: '真成百万富翁了,指甲也刮秃了',
  levelTip: '刮出来会晃的动物能拖也能点，照票上那行字做。最大的奖，要让鸡和狗碰面。',
} satisfies LevelTexts;
