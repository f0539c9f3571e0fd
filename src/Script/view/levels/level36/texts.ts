/*
 * The texts of level 36; the tip hints at 六.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '根据提示写出正确汉字',
  succesTx: '想不出来骚话，单走一个6',
  levelTip: '一共四笔，谁也不挨着谁。它是一个很顺的数字。',
} satisfies LevelTexts;
