/*
 * The wording of level 92; its title points to the second picture.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '图2到底说了啥',
  succesTx: '坏了被偷家了',
  levelTip: '发挥想象想象 尝试多种组合。',
} satisfies LevelTexts;
