/*
 * Holds the title, the winning line and a tip that names both uncovering steps and the trophy that
 * may stay.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '男友上门，藏好10样东西',
  succesTx: '淑女人设，又保住一天',
  levelTip: '被子可以掀开；点亮电脑，再点掉网页。两座奖杯只有一座见得了人。',
} satisfies LevelTexts;
