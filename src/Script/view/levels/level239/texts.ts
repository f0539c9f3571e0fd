import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在法海到达之前整理雷峰塔',
  succesTx: '你是不是想逃跑！',
  levelTip: '雷峰塔里用得着伞吗？——把伞扔给窗外的许仙。铁棍先砸酒罐，再装到窗上，最后才用电焊。',
} satisfies LevelTexts;
