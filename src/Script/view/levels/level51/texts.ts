/*
 * The level's title, success line and tip, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮“尚”出家当和尚',
  succesTx: '六根清净了,脚法还在',
  levelTip: '他心里有人！把“口”向右滑开，请她出来；再拔光三千烦恼丝，让他低头受戒。',
} satisfies LevelTexts;
