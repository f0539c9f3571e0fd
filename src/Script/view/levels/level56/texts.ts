import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12件不能寄的快递',
  succesTx: '包得很好，下次别包了',
  levelTip: '别信标签，看形状。“香蕉”在发光，“皮带”探出了头，“床单”飘了起来。',
} satisfies LevelTexts;
