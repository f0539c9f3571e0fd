/*
 * Holds the level's wording; the tip covers both answer steps in prefab.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '码头夜班，找出10位英雄',
  succesTx: '拯救世界不发工资，还得上夜班',
  levelTip: '灯塔点两下，再看天上。更衣室里还有一位，点开看看。',
} satisfies LevelTexts;
