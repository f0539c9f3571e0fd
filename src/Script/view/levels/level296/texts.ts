import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '叫小姐姐起床',
  succesTx: '八般武艺,才叫得醒一个赖床的人',
  levelTip: '将遥控器拖动到空调',
} satisfies LevelTexts;
