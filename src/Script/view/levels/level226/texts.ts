/*
 * Holds the title, success text and hint of level 226.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '厕所排长队，找出10个奇葩',
  succesTx: '终于轮到你了,音乐节也散场了',
  levelTip: '中间和右边的门都能点开，开了再点里面的人。左边那间的招牌，是厕所该挂的吗？',
} satisfies LevelTexts;
