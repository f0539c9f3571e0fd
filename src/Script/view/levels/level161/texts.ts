/*
 * Gives the title, winning line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '分析图片找出凶手',
  succesTx: '真相大白！,快把门打开透透气',
  levelTip: '有两个人的话正好相反，凶手就在他们当中。没打开的吃不了，堵住的、没电的响不了。',
} satisfies LevelTexts;
