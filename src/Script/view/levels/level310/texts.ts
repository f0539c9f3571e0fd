/*
 * Holds the title, the success line and the tip of level 310.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '深夜有人来借宿',
  succesTx: '不怕鬼敲门，就怕家里没门神',
  levelTip: '谁也别留。第二位一走，趁话没说完，快请门边的那位出手。',
} satisfies LevelTexts;
