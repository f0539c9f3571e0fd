/*
 * Holds the level's title, its closing line and a hint that gives the winning order.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '救出古墓里的女孩',
  succesTx: '喊得最响的，不一定是人',
  levelTip: '石板后面有放大镜。照照女孩，再照照马桶：先把鬼捆住，再照着壁画开棺、砸锁。',
} satisfies LevelTexts;
