/*
 * The wording of level 94; its 12 equals the odd entries in prefab.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出棋盘上12处耍赖',
  succesTx: '棋逢对手,赖得不分上下！',
  levelTip: '有颗棋子是从麻将桌上拿的，有颗真被“吃”了，还有颗贴了标签。棋盘外的手也要看。',
} satisfies LevelTexts;
