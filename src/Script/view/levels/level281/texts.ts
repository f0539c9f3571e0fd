/*
 * Holds the level's title, its winning line and its tip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '上门讨债，揭穿装穷的他',
  succesTx: '欠债还钱，装穷没用',
  levelTip: '地垫往左滑，拿卡刷门。电视柜往右推，锤子砸裂开的地砖。床单往右掀，把狗拖到保险柜上，再拉开抽屉。',
} satisfies LevelTexts;
