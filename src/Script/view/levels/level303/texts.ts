import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '便利店夜班，活到天亮',
  succesTx: '工资日结,命也是',
  levelTip: '守则上的每一条，都有人用过命。钟停了，天就不会亮',
} satisfies LevelTexts;
