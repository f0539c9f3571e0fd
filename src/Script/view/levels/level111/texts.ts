/*
 * Holds the level's wording; its tip depends on where 悟 stands in data.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把西游全员拼回来',
  succesTx: '师徒妖怪全到齐,土地公又躲起来了',
  levelTip: '名字要么横着念，要么竖着念。“悟”的头上脚下各缺一个字，先把大师兄请回来！',
} satisfies LevelTexts;
