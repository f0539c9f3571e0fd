/*
 * Gives level 134 its title, success message and hint, typed as LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '分析图片找出凶手',
  succesTx: '案子破了！,葱真没那么贵',
  levelTip: '两个人都说淋了雨，比比他们身上。什么东西冻上是棍子，化了就不是？再看看手机。',
} satisfies LevelTexts;
