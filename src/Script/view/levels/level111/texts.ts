import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把西游群雄拼回来',
  succesTx: '师徒妖怪全到齐,土地公又躲起来了',
  levelTip: '名字都是从左到右,或者从上到下。“悟”的上下各缺谁?先把大师兄请回来!',
} satisfies LevelTexts;
