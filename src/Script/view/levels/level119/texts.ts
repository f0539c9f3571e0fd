/*
 * Holds the level's wording; its ten matches the odd entries in prefab.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10个钻空子的',
  succesTx: '规定一条没犯，物业一夜白头',
  levelTip: '每块屏幕里都有一个，先读告示。保安自己的帽子也算。',
} satisfies LevelTexts;
