import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10个带鬼字的词',
  succesTx: '一个不落,真是活见鬼了',
  levelTip: '门要敲满三下，窗纸划开。把噘嘴的鬼拖到灯前，铜钱送到磨盘，毛笔送到黄纸。',
} satisfies LevelTexts;
