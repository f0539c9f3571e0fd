/*
 * Holds the title, success text and hint of level 227.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '午夜娃娃机，找出14处诡异',
  succesTx: '最吓人的还不是这些,是你已经投了三百个币',
  levelTip: '放大镜混在娃娃堆里。点过的地方，用放大镜再看一遍；照相机也别忘了。',
} satisfies LevelTexts;
