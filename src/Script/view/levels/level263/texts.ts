import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '要回10万养老钱',
  succesTx: '老爸上楼，弟弟去睡楼梯间',
  levelTip: '用锤子敲下合照，后面有密码。楼上的墙和楼下的地板都能砸，柜门和抽屉也点开看看。',
} satisfies LevelTexts;
