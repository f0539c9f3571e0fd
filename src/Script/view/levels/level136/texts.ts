/*
 * Gives level 136 its title, success message and hint, typed as LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '直播带货，卖给古人',
  succesTx: '八单全卖出去了,典故一个没剩',
  levelTip: '点小喇叭，听他们愁什么。曹冲要称象，孟母总搬家，凿壁偷光的那位叫匡衡。',
} satisfies LevelTexts;
