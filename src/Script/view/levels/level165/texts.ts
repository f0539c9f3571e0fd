/*
 * The level's title, success line and hint, checked against `LevelTexts`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '用字演一出《满江红》',
  succesTx: '词背完了,气也出了',
  levelTip: '先让“岳”上城墙，把头发往上拉。后面跟着词走：路牌往下滑，太阳往上滑，“日”加一撇就是“白”。',
} satisfies LevelTexts;
