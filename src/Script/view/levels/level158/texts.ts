/*
 * Gives the maze its title, success line and a hint that starts with the first four moves.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找到出口',
  succesTx: '只要我滑得够快,加班就追不上我',
  levelTip: '先左、上、左、上。老板出来后别回头，仙人掌旁别发呆，出口在左上角。',
} satisfies LevelTexts;
