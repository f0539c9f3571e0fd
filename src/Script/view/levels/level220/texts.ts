import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '秦始皇养生，找出10处穿越',
  succesTx: '两千年不倒，全靠保养得好',
  levelTip: '看看兵马俑的头顶、脖子和脚下，还有一个背对着你。',
} satisfies LevelTexts;
