/*
 * Gives level 144 its wording; the hint promises seven mistakes, so that count must follow any
 * change to the puzzle.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '菜名都对了,味道还是老样子',
  levelTip: '一共七个，店名和小字里也有；那道鸡丁是用官名起的名',
} satisfies LevelTexts;
