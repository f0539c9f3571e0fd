/*
 * Gives the level's title, its winning message and its tip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮助武大郎要债',
  succesTx: '十万到手,今天的炊饼买一送一',
  levelTip: '点击桌子上的韭菜',
} satisfies LevelTexts;
