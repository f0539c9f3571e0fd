import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10样离谱的渔获',
  succesTx: '除了鱼，什么都钓得到',
  levelTip: '顺着每根鱼线往下看：鱼群里、水草里、河蚌中间，都混着别的东西。',
} satisfies LevelTexts;
