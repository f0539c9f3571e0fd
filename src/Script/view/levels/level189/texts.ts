import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '博览会，找出10处豆腐渣',
  succesTx: '包工头：放心，撑到剪彩没问题',
  levelTip: '高楼的裂缝是拿什么糊的？再看看灯塔顶、山洞和紫色房子的背后。',
} satisfies LevelTexts;
