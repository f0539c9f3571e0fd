/*
 * Wording for level 73; the tip points at the bright stars.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '12星座来露营，找出它们',
  succesTx: '今晚看不到星座,它们都下来团建了',
  levelTip: '点一点左上角那片亮星。云朵、椅子、向日葵和亮着灯的帐篷也别放过。',
} satisfies LevelTexts;
