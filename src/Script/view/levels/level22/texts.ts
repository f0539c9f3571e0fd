import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出蚂蚁偷走的10样东西',
  succesTx: '蚁后：凭本事搬的，凭什么还',
  levelTip: '比一比两张吊床、两张餐桌、两辆小车和几盏灯，再看看蚁后头上戴的。',
} satisfies LevelTexts;
