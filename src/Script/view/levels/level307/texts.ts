/*
 * Holds the title, success line and hint of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12只猫咪',
  succesTx: '本店确实没有猫,本店就是猫开的',
  levelTip: '长耳朵的都可疑：天上飘的、头上戴的、脖子上围的',
} satisfies LevelTexts;
