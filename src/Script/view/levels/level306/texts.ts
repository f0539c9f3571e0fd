/*
 * Gives the level its title, its success line and a hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '半夜谁在敲门',
  succesTx: '好奇害死猫，门链防住猫',
  levelTip: '对长尾巴的那位，千万别说看见了。她一走，三秒内挂上门链。',
} satisfies LevelTexts;
