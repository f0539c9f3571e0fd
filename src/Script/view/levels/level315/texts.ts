/*
 * Holds the level's title, its success message and its tip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在凌晨三点前安全回家',
  succesTx: '恭喜过关',
  levelTip: '请仔细阅读规则',
} satisfies LevelTexts;
