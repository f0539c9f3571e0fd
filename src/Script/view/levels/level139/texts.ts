/*
 * Gives the level its title, success message and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '分析图片找出凶手',
  succesTx: '雪人沉冤得雪！,大妈被罚再堆一个',
  levelTip: '脚印旁的小圆点，是一边有，还是两边都有？再看看水洼里漂着什么，谁的嘴没擦干净。',
} satisfies LevelTexts;
