/*
 * Supplies the level's title, success line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有不对劲的物品',
  succesTx: '这一单，给多少钱都不接了',
  levelTip: '拖动放大镜去发现诡异之处',
} satisfies LevelTexts;
