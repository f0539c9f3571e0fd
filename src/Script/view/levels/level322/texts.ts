import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '完成整个故事',
  succesTx: '恭喜过关',
  quiet: true,
  levelTip: '点击护士',
} satisfies LevelTexts;
