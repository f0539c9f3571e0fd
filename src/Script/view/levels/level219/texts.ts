/*
 * Supplies the title, success line and hint, type-checked by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出车上10处隐患',
  succesTx: '师傅：还有空位,您坐哪层？',
  levelTip: '看看谁在啃绳子、保险柜下压着什么、沙发靠什么撑着，再比比两边的车轮。',
} satisfies LevelTexts;
