import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有的眼睛',
  succesTx: '好消息：不是鬼,坏消息：是老板',
  levelTip: '墙上的告示和地上的纸箱都能点开，文件夹也别放过',
} satisfies LevelTexts;
