import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮他减掉140斤',
  succesTx: '缺的不是毅力,是动力',
  levelTip: '光练没用，得给他动力：仙人掌放上跑步机，教练看着他练，还能抱着练。抽屉里也有东西。',
} satisfies LevelTexts;
