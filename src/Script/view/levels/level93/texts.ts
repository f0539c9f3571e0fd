/*
 * The wording of level 93; the tip names the two pieces to split.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '测出嗓门最大的字',
  succesTx: '仪器当场报废,你也该去写作业了',
  levelTip: '雷再响，也响不过连名带姓喊你的那一位。她藏在“好”和“闯”里。',
} satisfies LevelTexts;
