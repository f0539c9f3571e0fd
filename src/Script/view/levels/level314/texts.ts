import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12句职场黑话',
  succesTx: '恭喜转正!,明天继续加班',
  levelTip: '老板画的饼又大又圆,客户又飞走了,地上那只还替人背着锅。',
} satisfies LevelTexts;
