/*
 * Words of the level; the title's 12 must match the odd entries in prefab.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12个不对劲的影子',
  succesTx: '身正不怕影子斜,就怕影子说实话',
  levelTip: '每个影子都在主人右边。数数驼峰，再看看商人的尾巴、水罐和石头。',
} satisfies LevelTexts;
