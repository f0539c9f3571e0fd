/*
 * Holds the title, the success line and the hint of level 189.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '博览会，找出10处豆腐渣',
  succesTx: '包工头：放心,撑到剪彩没问题',
  levelTip: '看看高楼的裂缝、灯塔顶，还有最下面那栋房子的背后。',
} satisfies LevelTexts;
