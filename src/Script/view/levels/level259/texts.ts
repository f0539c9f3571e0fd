/*
 * Holds the title, equal to the first scene's, and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '朵朵不见了，先查门口',
  levelTip: '钥匙在消防栓里。阳台下要看，卧室窗户点两次。看过床底，把狗拖到床前点一下，再看床底，拿钥匙开衣柜。',
} satisfies LevelTexts;
