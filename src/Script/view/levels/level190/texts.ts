/*
 * Holds the title, the success line and the hint of level 190.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出婚礼的10处不对劲',
  succesTx: '礼随了,席就不吃了，告辞！',
  levelTip: '向上划开桌上的红包。有一根竹子不是竹子，媒婆的脚呢？',
} satisfies LevelTexts;
