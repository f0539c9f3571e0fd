import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出画里的10个成语故事',
  succesTx: '一座山上，凑不出几个明白人',
  levelTip: '有人举着山，有人捂着耳朵。再看看车轮前面、田里的苗和水边的鸟。',
} satisfies LevelTexts;
