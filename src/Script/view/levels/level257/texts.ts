/*
 * Holds the title and the tip of the jet level; the tip's line breaks are set by hand.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处毛病，砍价买飞机',
  levelTip: '用放大镜照引擎、机身、\n尾翼和轮子，再点镜片。\n钥匙拖到锁上，点舱门进去。\n红毯和香槟别碰！',
} satisfies LevelTexts;
