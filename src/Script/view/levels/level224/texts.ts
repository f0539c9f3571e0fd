import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '劝退大妈',
  succesTx: '没有一个大妈能抵挡打折的诱惑',
  levelTip: '拖动道具劝退大妈：她最爱打折，可惜超市的门被大巴车挡着。',
} satisfies LevelTexts;
