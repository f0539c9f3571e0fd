import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在法海到达之前整理雷峰塔',
  succesTx: '你是不是想逃跑！',
  levelTip: '雷峰塔里用得着伞吗？——把伞扔给窗外的许仙',
} satisfies LevelTexts;
