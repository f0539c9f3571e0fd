/*
 * Supplies the hermit level's title, closing line and hint, type-checked as LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '师父到底去哪儿了',
  succesTx: '人没找着,步数倒是第一',
  levelTip: '先问松树下的孩子：师父上山采药，云太厚，不知道在哪儿',
} satisfies LevelTexts;
