import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拿10样东西抵工资',
  succesTx: '工资一分不少,老板一毛不剩',
  levelTip: '关了灯，才看得见最亮的宝贝。拖球杆砸画、砸沙发、敲老板。便宜货一样都别拿！',
} satisfies LevelTexts;
