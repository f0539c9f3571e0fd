import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '县衙开堂,找出12处荒唐',
  succesTx: '县太爷说:你们都有理,退堂吃饭',
  levelTip: '先读桌上的调解书,新对联还包着纸,撕开看看。和尚的金钵里,好像有人在吃饭。',
} satisfies LevelTexts;
