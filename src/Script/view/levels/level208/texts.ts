/*
 * Holds the title, the line on success and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '按顺序点，帮他出门',
  succesTx: '顺序全对,就是钥匙忘带了',
  levelTip: '想想哪件事不做，下一件就没法做：提好裤子才能洗手，洗了手才能吃；秋裤要穿在西裤里面。',
} satisfies LevelTexts;
