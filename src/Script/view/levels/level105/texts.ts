/*
 * Gives the level's title, success line and tip, type-checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把各路好汉拼回来',
  succesTx: '十二位好汉到齐,茶钱谁付？',
  levelTip: '名字要么横着念，要么竖着念。先看“松”字：打虎的那位好汉，姓什么？',
} satisfies LevelTexts;
