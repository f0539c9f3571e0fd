import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '老合影里，找出10处诡异',
  succesTx: '别数了，拍照的也不是人',
  levelTip: '看看每个人的脚、肩膀和影子，再看看窗户和屋檐。',
} satisfies LevelTexts;
