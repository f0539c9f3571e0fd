import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '马拉松，找出10个作弊的',
  succesTx: '裁判：恭喜最后一名夺冠',
  levelTip: '有丛灌木长了腿，有人脚不沾地。再看看1号的膝盖。',
} satisfies LevelTexts;
