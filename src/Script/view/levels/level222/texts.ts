/*
 * Gives the level its title, success line and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把缺的字还给成语',
  succesTx: '七个成语都活了,梅子酱哪来的？',
  levelTip: '“又”加“鸟”是“鸡”，鸡来了才能“鸣”，“丘”加“八”呢？乌云挡太阳，往左推开它！',
} satisfies LevelTexts;
