/*
 * Gives level 135 its title, success message and hint, typed as LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '小长假，帮杜牧写对《清明》',
  succesTx: '酒家找到了,假也放完了',
  levelTip: '唐朝不堵车：天上下着雨，赶路的人想喝酒，那个村子开满杏花',
} satisfies LevelTexts;
