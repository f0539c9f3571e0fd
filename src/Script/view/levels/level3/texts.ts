/*
 * Holds the title, the success line and the hint of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '将下面诗词填写完整',
  succesTx: '大鹅保住了,铁锅白买了',
  levelTip: '它会唱歌，会游泳，就是不会炖土豆',
} satisfies LevelTexts;
