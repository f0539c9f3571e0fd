/*
 * Gives the level its title, success line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西，赔大师医药费',
  succesTx: '大师留下来刷碗,练成了铁砂掌',
  levelTip: '墙上写着“没钱”，砸开看看。丝袜别直接拿：泡进奶里，或者给大嫂穿上。凶器就别亮出来了！',
} satisfies LevelTexts;
