/*
 * Gives the wording of a puzzle about twelve proofs of pretended exercise.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12处假装健身的证据',
  succesTx: '卡办了就是练了,照片发了就是瘦了',
  levelTip: '点一下电子卡，再把它拖到04号柜门上。鞋和裤子也没用在正道上。',
} satisfies LevelTexts;
