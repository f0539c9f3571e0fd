/*
 * Gives the level its title, success line and hint, checked by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出蚂蚁偷走的10样东西',
  succesTx: '蚁后：凭本事搬的，凭什么还',
  levelTip: '吊床、餐桌、小车和灯，都比一比。蚁后的王冠也很眼熟。',
} satisfies LevelTexts;
