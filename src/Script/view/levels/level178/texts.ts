/*
 * Holds the level's title, success line and tip, checked against LevelTexts by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '物理课，找出12样不科学的',
  succesTx: '牛顿：这间实验室不归我管',
  levelTip: '贴红纸的抽屉能点开。哪杯水不平？哪个沙漏在倒流？',
} satisfies LevelTexts;
