/*
 * Holds the level's title, winning line and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '诗仙家里，找出12样现代货',
  succesTx: '举头望明月，低头连无线',
  levelTip: '点一下床帘，等它自己拉开，里面有两处。木箱能打开，灯笼和香炉也要比一比。',
} satisfies LevelTexts;
