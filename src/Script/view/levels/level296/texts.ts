/*
 * Supplies the level's title, success line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '叫小姐姐起床',
  succesTx: '十八般武艺用尽,才叫醒一个赖床的人',
  levelTip: '将遥控器拖动到空调',
} satisfies LevelTexts;
