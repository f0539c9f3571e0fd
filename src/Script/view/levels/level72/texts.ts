/*
 * Wording for level 72; the title's 10 must match the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '粉红沙滩，找出10处造假',
  succesTx: '游客：照片很美，下次别拍了',
  levelTip: '美女的腿不太对劲。再看看椰子树的叶子和那只海鸥。',
} satisfies LevelTexts;
