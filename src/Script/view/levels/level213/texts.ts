/*
 * Supplies the level's title, success line and hint, checked against LevelTexts without losing
 * their literal form.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '取悦大嫂',
  succesTx: '屋子暖了，大嫂的心也化了',
  levelTip: '木板修补窗户',
} satisfies LevelTexts;
