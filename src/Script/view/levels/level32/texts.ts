/*
 * Holds the title, success message and hint of this level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '根据提示写出正确汉字',
  succesTx: '噢嚯完了！ ',
  levelTip: '锅盖是宝盖头，底下是一块钱。爸爸醒了，你就怎么了？',
} satisfies LevelTexts;
