/*
 * Holds the title, success line and hint for this level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '连出成语，凿壁偷光',
  succesTx: '光是偷到了,邻居报官了',
  levelTip: '十六个成语都和读书有关，横着、竖着、斜着、拐弯都能连。连不上的先放着，从墙脚的“凿壁偷光”拆起！',
} satisfies LevelTexts;
