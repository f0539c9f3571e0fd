/*
 * Supplies the title, success line and hint in LevelTexts form.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有错误',
  succesTx: '错字全改了,大葱还是不报销',
  levelTip: '九样东西写错了，多半错在偏旁；那种瓜是用地名起的名',
} satisfies LevelTexts;
