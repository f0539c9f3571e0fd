/*
 * Gives the title, success line and hint, shape-checked by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12件穿帮的古董',
  succesTx: '满满一架子宝贝,只有价钱是真的！',
  levelTip: '青花上画的什么、写的什么？鼎的身后、玉玺的侧面也看看。秦朝人可不知道“公元前”。',
} satisfies LevelTexts;
