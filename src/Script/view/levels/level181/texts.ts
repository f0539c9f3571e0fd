import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '接亲堵门,找出10处不着调',
  succesTx: '伴娘说:一杯奶茶就能收买,你怎么不早说',
  levelTip: '伴娘渴得开不了门,柜门又上了锁。婚鞋还能藏在哪儿?',
} satisfies LevelTexts;
