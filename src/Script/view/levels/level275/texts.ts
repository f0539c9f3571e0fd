import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '验出10处毛病，装修费砍到8元',
  succesTx: '验完房,精装修变回了毛坯',
  levelTip: '点一下露馅，再点一下才算数。桌子和地砖，用锤子验！电视上的小熊在看你。效果图别碰！',
} satisfies LevelTexts;
