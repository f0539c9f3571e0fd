/*
 * Holds the title, the words for winning and the tip of level 228.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在大郎回来前收拾好房间',
  succesTx: '斗智斗勇',
  levelTip: '把金簪子藏到柜下面抽屉',
} satisfies LevelTexts;
