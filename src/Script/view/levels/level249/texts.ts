import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: 'AI体验馆,找出12处不对劲',
  succesTx: '馆长说:有多少人工,就有多少智能',
  levelTip: '门只听音箱的话。墙上的画后面,拿扫描仪照一照。',
} satisfies LevelTexts;
