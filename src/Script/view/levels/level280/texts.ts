import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '我能算出你的初恋',
  succesTx: '算得准吗？,不准就是你记错了',
  levelTip: '照占卜师说的做：他伸出手时，点一下他的手。',
} satisfies LevelTexts;
