import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拼回黄金周的11个景点',
  succesTx: '十一个景点打完卡,照片里全是后脑勺',
  levelTip: '景点横着念或竖着念。最右一列坐着一尊大佛，最后一行从三亚的两块大石头开始。',
} satisfies LevelTexts;
