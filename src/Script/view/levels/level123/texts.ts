/*
 * The title's six errors are two on each tablet.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '许愿牌上找出6个错别字',
  succesTx: '愿望全都收到了,可它只是一只王八',
  levelTip: '每块牌两个错字；名字是写上榜的，不是拎上去的',
} satisfies LevelTexts;
