/*
 * Player-facing wording for level 59; the ten in the title equals the number of named pictures.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出画里的10个成语故事',
  succesTx: '一座山上，凑不出几个明白人',
  levelTip: '有人举着山，有人捂耳朵。车轮前、稻田里、河滩上，都有故事。',
} satisfies LevelTexts;
