/*
 * Gives level 253 its title, success line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '卧铺当成家，找出10处离谱',
  succesTx: '乘务员说：到站了,各位搬家吧',
  levelTip: '桌上那桶泡面的盖子鼓起来了，点开看看。行李架、窗外和床底下也别放过。',
} satisfies LevelTexts;
