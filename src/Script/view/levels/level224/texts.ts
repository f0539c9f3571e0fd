/*
 * Supplies the level's title, success line and tip, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '劝退大妈',
  succesTx: '没有一个大妈能抵挡打折的诱惑',
  levelTip: '拖动道具劝退大妈',
} satisfies LevelTexts;
