/*
 * Holds the level's wording; its count of ten matches the odd entries in prefab.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10个不怕台风的',
  succesTx: '台风：给点面子！,请勿模仿，关好门窗',
  levelTip: '别人在逃命，他们不慌不忙。谁在借风吹头发、充电、生火、遛狗？天上那头猪也算。',
} satisfies LevelTexts;
