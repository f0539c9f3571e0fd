import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有诡异之处',
  succesTx: '这个班，不加也罢',
  levelTip: '房间里的八样东西要用放大镜看。老板回来后，再看看被子',
} satisfies LevelTexts;
