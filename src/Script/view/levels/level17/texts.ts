import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '海归动物都是谁在叫',
  succesTx: '学费花了三十万,就学会一声叫',
  levelTip: '点左边听一听，再点右边的动物。喊“爸”的那位，穿着一身毛衣。',
} satisfies LevelTexts;
