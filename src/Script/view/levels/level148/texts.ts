import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '鸡腿加上了,旺财回家了',
  levelTip: '主人错了四个，狗错了两个；先看看标题',
} satisfies LevelTexts;
