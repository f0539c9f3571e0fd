/*
 * Holds the title, success text and hint of level 225.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '用汉字唤醒荒村',
  succesTx: '全村都醒了,现在轮到你睡不着',
  levelTip: '“木”“又”“寸”是“树”，“加”在“木”上是“架”。先砌好墙，棺材才会出现。',
} satisfies LevelTexts;
