/*
 * Supplies the title, success line and hint for level 77.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '驾考现场，找出12件离谱事',
  succesTx: '教练说：学费退你,去对面驾校吧',
  levelTip: '把卷着的锦旗往下拉，再点它。树上、斑马线、路锥和那条狗也要看看。',
} satisfies LevelTexts;
