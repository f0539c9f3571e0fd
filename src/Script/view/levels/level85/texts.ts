/*
 * Gives level 85 its title, success line and tip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '高定大秀，找出10件土货',
  succesTx: '本季灵感,全部来自二舅家的院子',
  levelTip: '把男模的裤腿往上撸一撸。头顶的灯、嘉宾的首饰也不太对。',
} satisfies LevelTexts;
