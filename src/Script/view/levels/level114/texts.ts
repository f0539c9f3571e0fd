import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '后门一瞥，找出10处开小差',
  succesTx: '全班最认真的，是那把拖把',
  levelTip: '粉书包里露出一本书：向左拖出来，再点它。打呼噜的柜子也要点开。',
} satisfies LevelTexts;
