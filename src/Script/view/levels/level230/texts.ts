/*
 * Holds the title, the success line and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10个冒充蜜蜂的',
  succesTx: '物业：黄的不一定是蜂',
  levelTip: '有翅膀的不一定是蜜蜂。留意两个尖嘴的，还有八条腿的、背着壳的和会发亮的。',
} satisfies LevelTexts;
