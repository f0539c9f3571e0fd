import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '中秋夜,找出10处不对劲',
  succesTx: '月亮说:加班可以,月饼管够',
  levelTip: '有一块月饼硌牙。礼盒不打开,怎么知道里面有几仁?',
} satisfies LevelTexts;
