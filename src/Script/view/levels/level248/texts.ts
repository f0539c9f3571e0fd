/*
 * Holds the title, success line and hint for level 248, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西，讨回20万抚养费',
  succesTx: '这下他不用装穷了',
  levelTip: '拖动锤子，花盆、墙、电脑、地板都能砸。花盆里有保险柜的密码。欠条可别翻！',
} satisfies LevelTexts;
