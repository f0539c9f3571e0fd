/*
 * Words of the dinosaur level; its title promises the twelve finds that walk.ts taps.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '恐龙没见过的，找12样',
  succesTx: '恐龙不是灭绝了,是被游客烦走的',
  levelTip: '看看剑龙的背、石头上的化石、火山下的树，还有整个恐龙窝。',
} satisfies LevelTexts;
