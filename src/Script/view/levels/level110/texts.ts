import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10处有人来过的痕迹',
  succesTx: '专家：墓是两千年的,墓主是上周的',
  levelTip: '看看壁画里的人拿着什么，再读读竹简和陶罐。',
} satisfies LevelTexts;
