/*
 * Supplies the wording for a level with twelve things to find.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '新室友不对劲，找出12处',
  succesTx: '室友哪儿都好,就是一下雨就想唱歌',
  levelTip: '三样道具都在左边床位。用放大镜照他的书桌，再点镜片；书包也能点开。',
} satisfies LevelTexts;
