/*
 * Holds the title, tip and closing words for the quiz; satisfies checks the shape without widening
 * the type.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '选出所有正确答案',
  succesTx: '又是一个有用的冷知识',
  levelTip: '越不像真的，越可能是真的',
} satisfies LevelTexts;
