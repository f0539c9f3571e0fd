/*
 * Words of the level; the title's 10 must match the odd entries in prefab.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '老合影里，找出10处诡异',
  succesTx: '别数了，拍照的也不是人',
  levelTip: '看看每个人的脸、脚、肩膀和影子，再看看窗户、屋檐和前排的椅子。',
} satisfies LevelTexts;
