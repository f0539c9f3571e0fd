import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出线索，完成整个故事',
  succesTx: '跑得快,不如书读得对',
  levelTip: '垃圾桶里也有好东西。地上的那张证明，谁爱捡谁捡',
} satisfies LevelTexts;
