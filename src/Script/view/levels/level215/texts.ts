/*
 * Supplies the level's texts; the twelve in the title has to equal the number of hazards in the
 * prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '检查组到了，找出12处隐患',
  succesTx: '检查组只看了一眼,就退到了马路对面',
  levelTip: '点开消防箱看看。钢筋、柱子、安全帽和那位一动不动的安全员都不对劲。',
} satisfies LevelTexts;
