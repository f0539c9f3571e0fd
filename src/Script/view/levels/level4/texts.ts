/*
 * Title, success line and hint of the sick note, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '假没请成,真爸爸被请来了',
  levelTip: '正文每行一个错字，共五个；有一个只差半笔没出头',
} satisfies LevelTexts;
