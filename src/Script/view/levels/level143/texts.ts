import type { LevelTexts } from '#script/data/LevelTexts.ts';

/**
 * The title's 21 is plain text, and a change of `wins` does not reach it.
 */
export default {
  levelTitle: '鼾字里找出21个字',
  succesTx: '他睡一宿,我认一夜字',
  levelTip: '“自”少一横、少一撇都是字；上下两个框叠起来，或者配上右边的“丁”。',
} satisfies LevelTexts;
