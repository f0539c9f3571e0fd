/*
 * Supplies the football level's title, closing line and hint, type-checked as LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12处球场上的离谱事',
  succesTx: '终场哨响了,留给主队的借口不多了',
  levelTip: '看看裁判举的牌、球员脚下的球，还有远处的角旗。',
} satisfies LevelTexts;
