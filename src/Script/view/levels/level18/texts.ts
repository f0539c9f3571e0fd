/*
 * Holds the title, the closing line and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '听动静拆穿邻居',
  succesTx: '嘴上一个比一个硬,墙一堵比一堵薄',
  levelTip: '点左边听动静，再点右边。说在练琴的，根本不在家。',
} satisfies LevelTexts;
