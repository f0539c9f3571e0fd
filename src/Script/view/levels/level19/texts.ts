/*
 * Holds the title, the success line and the hint of level 19.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '大片音效是怎么配的',
  succesTx: '电影拍完了,剧组胖了十斤',
  levelTip: '点左边听一听，再点右边。油锅像下雨，豆子像海浪。',
} satisfies LevelTexts;
