/*
 * Supplies the level's wording; the title's eight matches the word list.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '看图连出8个词',
  succesTx: '动物全都对上号了,蛇的鞋能退吗？',
  levelTip: '按住一个字，一路滑到隔壁的字，能拐弯，不能走斜线。先看第一张图：给蛇买鞋，叫什么？',
} satisfies LevelTexts;
