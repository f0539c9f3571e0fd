/*
 * Gives the level's title, success line and tip, type-checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '除夕夜，找出10处挂错的',
  succesTx: '爷爷说：没戴眼镜，看啥都喜庆',
  levelTip: '倒贴的不全是“福”。挂着的每一串，也要凑近了看。',
} satisfies LevelTexts;
