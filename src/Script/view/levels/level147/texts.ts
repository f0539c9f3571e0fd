import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '定制你的理想男友',
  succesTx: '男友已出厂,概不退换',
  levelTip: '没有标准答案：每页点一个关键词，再点“下一步”。',
} satisfies LevelTexts;
