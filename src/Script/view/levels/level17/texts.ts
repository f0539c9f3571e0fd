/*
 * Holds the level's texts; the tip points to the sheep.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '听听是哪位海归在叫',
  succesTx: '学费花了三十万,就学会一声叫',
  levelTip: '点左边听一听，再点右边。喊“爸”的穿着一身毛衣。',
} satisfies LevelTexts;
