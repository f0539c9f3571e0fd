/*
 * Supplies the title, success line and hint of level 265.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '让我猜猜你在什么地方',
  succesTx: '惊不惊喜意不意外',
  levelTip: '怎么答都行，师傅会算命',
} satisfies LevelTexts;
