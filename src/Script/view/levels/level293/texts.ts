import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮助武大郎要债',
  succesTx: '十万到手,大郎从此不用喝药了',
  levelTip: '点击桌子上的韭菜',
} satisfies LevelTexts;
