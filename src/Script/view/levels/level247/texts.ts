/*
 * Holds the title, success line and hint for level 247; `satisfies` checks them against
 * LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '照出破绽再点它，砍掉彩礼',
  succesTx: '媳妇没娶成,领了五万赏金',
  levelTip: '用放大镜照，再点镜片。头顶点两下；点过脸，嘴再点两下。喜字、木桶、嫁妆也要照，砍到50再按“就这价”。',
} satisfies LevelTexts;
