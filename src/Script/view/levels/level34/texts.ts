/*
 * The texts of level 34; its title counts the entries of `liars`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10个对不上的倒影',
  succesTx: '人会装，水可不会',
  levelTip: '上下对照，点水里的倒影。留意头发、招牌，还有学生与和尚手里的东西。',
} satisfies LevelTexts;
