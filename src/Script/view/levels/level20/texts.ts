/*
 * Words the level; its ten counts the two 护膝 as one.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '马拉松，找出10个作弊的',
  succesTx: '裁判：恭喜最后一名夺冠',
  levelTip: '有丛灌木长了腿。再看看23号的脚和1号的膝盖。',
} satisfies LevelTexts;
