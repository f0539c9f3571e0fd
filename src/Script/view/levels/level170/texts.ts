import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '凶宅点名,12只鬼快出来',
  succesTx: '房东说:十二只鬼,没一只交过房租',
  levelTip: '把钟拨到半夜十二点,电视多拍两下,棺材盖往左拉三回。门帘后面嘛……你确定要看?',
} satisfies LevelTexts;
