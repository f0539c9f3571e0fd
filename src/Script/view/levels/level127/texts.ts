/*
 * Supplies the title, success line and hint that this level shows.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '直播翻车，找出12个热词',
  succesTx: '主播哭了：我的榜一大哥,在给我奶奶刷火箭',
  levelTip: '导播在偷看谁的直播？点开平板，等一枚火箭。',
} satisfies LevelTexts;
