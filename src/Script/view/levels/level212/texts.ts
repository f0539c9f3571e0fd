import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10样离谱的渔获',
  succesTx: '除了鱼，什么都钓得到',
  levelTip: '有两样没上钩：鱼群里、水草里再找找。水库的塞子也有人敢钓！',
} satisfies LevelTexts;
