/*
 * Promises twelve flaws and hints at the papers, the pennants and the jars.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出神医的12处破绽',
  succesTx: '狗没事，主人的钱包没救了',
  levelTip: '桌上的书、单子、卡和刷卡机都能点开看。再读读锦旗，看看药罐里泡的是什么。',
} satisfies LevelTexts;
