import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找到12条狼',
  succesTx: '金莲你到底藏在哪？',
  levelTip: '点击角色切换动作，再对齐空位。箱子要先点开；最后下按他的头顶，右拨她的脚。',
} satisfies LevelTexts;
