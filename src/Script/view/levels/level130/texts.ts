/*
 * Supplies the title, success line and hint that this level shows.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '醋字里找出14个字',
  succesTx: '醋坛一翻,满屋都酸',
  levelTip: '左边少一横是个方向，再少一横是个数；右边留下一竖，图个吉利。',
} satisfies LevelTexts;
