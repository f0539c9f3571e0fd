import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '还杜甫一片好风景',
  succesTx: '草堂清静了,杜甫不忙了',
  levelTip: '四处都要换：黄对白，都是鸟；千秋对万里，一个在山上，一个在水里',
} satisfies LevelTexts;
