/*
 * The level's title, success line and hint, checked against `LevelTexts`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '赢字里找出10个字',
  succesTx: '小赢怡情,大赢请客',
  levelTip: '它本来就是五个字拼的；挨着的两个再凑一凑，右下角还能少一点。',
} satisfies LevelTexts;
