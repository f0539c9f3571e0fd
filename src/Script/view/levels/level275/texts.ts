/*
 * Holds the title, the success line and the four-line hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '验出10处毛病，装修费砍到8元',
  succesTx: '验完房,精装修变回了毛坯',
  levelTip: '点一下露馅，再点一下才算数。\n桌子和地砖，用锤子验！\n电视上的小熊在看你。\n效果图别碰！',
} satisfies LevelTexts;
