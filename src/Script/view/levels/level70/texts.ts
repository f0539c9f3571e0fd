/*
 * Holds the level's texts for the player, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '图3到底说了啥',
  succesTx: '虾仁猪心',
  levelTip: '发挥想象想象 尝试多种组合。',
} satisfies LevelTexts;
