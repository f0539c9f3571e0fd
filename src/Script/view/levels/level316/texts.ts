/*
 * Gives the level's title, success line and hint, checked against `LevelTexts`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12出诡异之处',
  succesTx: '新郎其实都看见了,可人家不要彩礼啊',
  levelTip: '掀开红盖头看看；再把香案上的抹布拖到那块白墙上',
} satisfies LevelTexts;
