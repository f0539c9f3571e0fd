/*
 * Title, success line and hint; the title's ten matches LIES.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出作文里的10句假话',
  succesTx: '老师：请全家明天来一趟',
  levelTip: '字是大人教的，画可是真的。看看爷爷手边、姐姐的书、花盆里面和猫的嘴。',
} satisfies LevelTexts;
