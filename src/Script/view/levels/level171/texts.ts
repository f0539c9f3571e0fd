/*
 * Holds the title, the success line and the hint of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '用汉字点亮元宵夜',
  succesTx: '元宵煮好了,歌手还在天上飞',
  levelTip: '“火”加“丁”是“灯”。锅从哪来？让“哥”和“欠”唱一首，邻居自会送来！',
} satisfies LevelTexts;
