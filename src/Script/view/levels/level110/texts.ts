/*
 * Holds the level's wording; its ten counts the pair of shoes once.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10处有人来过的痕迹',
  succesTx: '专家：这座古墓,比景区还热闹',
  levelTip: '看看壁画里的人拿着什么，再读读竹简和陶罐。',
} satisfies LevelTexts;
