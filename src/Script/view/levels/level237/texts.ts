/*
 * Supplies the level's wording; the 13 in the title equals the number of finds in the views.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拆穿魔术师的13个把戏',
  succesTx: '大师最成功的一个魔术,是把你的票钱变没了',
  levelTip: '三样道具都在台上。用放大镜照柜门、扑克、鸽子和美女上方；照相机看暗处，镜子看背面。',
} satisfies LevelTexts;
