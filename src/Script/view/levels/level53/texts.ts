/*
 * Title, success line and hint; the ten in the title must match the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10个偷听的',
  succesTx: '话还没说完，隔壁村已经知道了',
  levelTip: '门帘下露着一双鞋：向右快速一划，掀开它。再看看水缸、树干和西瓜。',
} satisfies LevelTexts;
