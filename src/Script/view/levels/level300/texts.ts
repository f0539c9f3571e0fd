/*
 * Gives the level its title, success line and tip as plain texts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮助小姐姐顺利上厕所',
  succesTx: '能叫动摸鱼人的,只有下班',
  levelTip: '她们都是上班来摸鱼的',
} satisfies LevelTexts;
