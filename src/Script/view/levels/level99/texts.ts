/*
 * Supplies level 99's title, success line and tip, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '猴王名字里找出12个字',
  succesTx: '石头一开,大圣归来',
  levelTip: '点几个笔画，拼成一个新字。石头里要是有动静，就快快敲它五下！',
} satisfies LevelTexts;
