import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '坚持活下去',
  succesTx: '你是真的牛',
  levelTip: '游戏一共出现了20个火',
} satisfies LevelTexts;
