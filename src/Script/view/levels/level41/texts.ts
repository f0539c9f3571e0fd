/*
 * Holds the title, success line and hint; the title's 10 matches the prefab's odd things.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出冰箱里10样黑暗料理',
  succesTx: '老板：我自己从来不在这儿吃',
  levelTip: '看看泡菜坛里泡的、三明治里睡的，还有那块能穿的牛排。',
} satisfies LevelTexts;
