import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '中秋夜，找出10处不对劲',
  succesTx: '月亮说：加班可以，三倍工资',
  levelTip: '月饼上插着钥匙：先点它，再拖到天上的锁上。礼盒也要点开看看。',
} satisfies LevelTexts;
