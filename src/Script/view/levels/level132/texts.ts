/*
 * Holds the level's title, success line and hint; the title's 10 must equal the number of
 * different odd names in the picture.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '草船借箭，找出10支怪箭',
  succesTx: '谢丞相！,下回记得射点能用的',
  levelTip: '每个草人都看看：有的“箭”能吃，有的能掸灰。帆上还钉着一张纸，箭筐里也混了一样。',
} satisfies LevelTexts;
