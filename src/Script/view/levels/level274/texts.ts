/*
 * Player-facing wording; its ten must match the finds in the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10处让人血压飙升的',
  succesTx: '医生说：您还是,回来住院吧',
  levelTip: '点一点天花板的裂缝；手机要点开再关上。再看看书的顺序和地砖的花纹。',
} satisfies LevelTexts;
