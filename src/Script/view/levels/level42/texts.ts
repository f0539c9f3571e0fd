/*
 * Holds the title, success line and hint, which lists the moves in order.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '大象不算，找12个xiang',
  succesTx: '这么多xiang，想不到吧',
  levelTip: '点祥云再慢慢划开，把太阳拖到诗人头顶，再点帽子。公鸡给山上的象，蚌壳给水边的象。',
} satisfies LevelTexts;
