/*
 * The wording of level 91; its title points to the third picture.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '图3到底说了啥',
  succesTx: '换我我也热血沸腾',
  levelTip: '发挥想象想象 尝试多种组合。',
} satisfies LevelTexts;
