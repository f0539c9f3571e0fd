import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '大片音效是怎么配的',
  succesTx: '电影拍完了,剧组胖了十斤',
  levelTip: '点左边听一听，再点右边的道具。油锅滋啦响像下雨，豆子滚来滚去像海浪。',
} satisfies LevelTexts;
