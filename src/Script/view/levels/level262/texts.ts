import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '东北的冬天,找出12处不对劲',
  succesTx: '奶奶说:煤球都逮回来了,炕总算热了',
  levelTip: '煤球跑了一院子,逮住一个,就全逮住了。其余的,都是冻出来的。',
} satisfies LevelTexts;
