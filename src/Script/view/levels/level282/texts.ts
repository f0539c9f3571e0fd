/*
 * Names the level and gives its closing line and its tip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮助宁采臣救出小倩',
  succesTx: '人是救出来了,就是不太想走',
  levelTip: '点击黑猫可以切换场景',
} satisfies LevelTexts;
