import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12只兔子',
  succesTx: '农夫说:我等了三天,你三分钟就找齐了?',
  levelTip: '兔子不一定长得像兔子。长耳朵的,都别放过。',
} satisfies LevelTexts;
