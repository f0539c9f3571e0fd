/*
 * Gives the poem level its wording, in the shape of LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过下面词组拼装古诗',
  succesTx: '放下手机,抬头就是明月光',
  levelTip: '原本横线上的词组能够替换',
} satisfies LevelTexts;
