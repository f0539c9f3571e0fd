/*
 * Supplies the level's title, success line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '老婆回家前收拾好',
  succesTx: '一切完美，就是冰箱在打呼',
  levelTip: '糊菜先喂给地上的朋友，点到他坐起，再塞进冰箱。酒瓶接满水也放冰箱，关好门！',
} satisfies LevelTexts;
