/*
 * Supplies the title, the winning line and the hint of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '让她的爱慕值归零',
  succesTx: '情人眼里出西施,锤子底下出八戒',
  levelTip: '把锤子拖到他身上，要敲四次；现了原形，电视和JK服才管用。健身卡和上涨的股票只会帮倒忙。',
} satisfies LevelTexts;
