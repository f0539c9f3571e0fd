import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '真假美猴王',
  succesTx: '火眼金睛！,如来都省得出场了',
  levelTip: '真悟空嘴不甜，可句句都是真事。两只猴子不会换位置。',
} satisfies LevelTexts;
