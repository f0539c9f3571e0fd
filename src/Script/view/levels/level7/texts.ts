import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '根据提示找到对应表情包',
  succesTx: '七件文物修复完毕,你平时没少上网吧',
  levelTip: '把画里的东西挨个念出来，就是那句网络热梗。“糟”“糕”“班”可以点两次；放错的字，点一下就退回去',
} satisfies LevelTexts;
