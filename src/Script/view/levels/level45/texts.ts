/*
 * Holds the level's texts; the hint points at faces on pots and the snake's tongue.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '花市里藏着12生肖',
  succesTx: '买一盆花，送一个属相',
  levelTip: '同样的花，比一比。有的花盆长着脸，有的花茎在吐信子。',
} satisfies LevelTexts;
