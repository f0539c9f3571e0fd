/*
 * Gives the level's title, success line and hint, checked against `LevelTexts`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出线索，完成整个故事',
  succesTx: '跑得快,不如书读得对',
  levelTip: '脸上的表情也是线索。第三幕先翻垃圾桶，地上那张证明千万别捡。',
} satisfies LevelTexts;
