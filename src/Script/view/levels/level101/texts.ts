/*
 * Holds the level's title, success line and tip, which satisfies checks against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '旺财里找出12个字',
  succesTx: '旺财一刨,招财进宝',
  levelTip: '两个字的笔画可以一起点：左边的“口”加上右边的“贝”试试。',
} satisfies LevelTexts;
