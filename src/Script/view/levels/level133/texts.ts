/*
 * Holds the level's title, success line and hint; the 12 counts names, so the paired 春联 is one.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '县衙开堂，找出12处荒唐',
  succesTx: '县太爷说：你们都有理,退堂吃饭',
  levelTip: '先读调解书，再顺着箭头撕开横批和对联。和尚的金钵里，好像有人在吃饭。',
} satisfies LevelTexts;
