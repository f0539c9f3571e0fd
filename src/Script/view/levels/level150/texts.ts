import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '糖字里找出24个字',
  succesTx: '一个糖字,甜了廿四口',
  levelTip: '“米”去掉两点是木头，能配右边的“古”；“唐”的那一竖串起了好几个字。',
} satisfies LevelTexts;
