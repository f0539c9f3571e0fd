import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '山寨动物园,揪出10个冒牌货',
  succesTx: '熊猫说:我真是熊猫,就鞋是租的',
  levelTip: '老虎怎么翘边了?往旁边一撕就知道。熊猫的脚上,也不太对劲。',
} satisfies LevelTexts;
