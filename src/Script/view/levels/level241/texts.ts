/*
 * Holds the level's title, its closing line and the hint that names both hidden steps.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '相亲装穷，找出10处露富',
  succesTx: '他说：不装了,这片海也是我家的',
  levelTip: '茅草屋是纸板搭的，划开它。再点小鱼干，喂一喂他家的“咪咪”。',
} satisfies LevelTexts;
