/*
 * Holds the level's wording; levelTip names the moves that bring out hidden things.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西，帮宠物店还卡债',
  succesTx: '大哥抱着公主,还办了张洗澡年卡',
  levelTip: '钱包递给窗外的人。地砖下、抽屉里都有东西。丝袜先拿走一只，另一只才能给大嫂穿。机票别让他看见！',
} satisfies LevelTexts;
