/*
 * Holds the level's title, success line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把10个热梗送回老家',
  succesTx: '热梗都回了老家,网上一下子安静了',
  levelTip: '把下面的东西拖到岛上，地名下的小字就是线索。四川和湖南今天没有快递。',
} satisfies LevelTexts;
