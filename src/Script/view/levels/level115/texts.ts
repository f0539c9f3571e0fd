import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '蟹字里找出16个字',
  succesTx: '一只螃蟹,十六种吃法',
  levelTip: '“角”摘掉帽子，再抽掉一竖，还是字；右上的“刀”可以搭下面的“口”。',
} satisfies LevelTexts;
