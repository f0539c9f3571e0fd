import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10个冒充蜜蜂的',
  succesTx: '物业：黄的不一定是蜂',
  levelTip: '真蜜蜂圆脸、短嘴、不带壳。留意长嘴的、八条腿的、尖嘴的和会发亮的。',
} satisfies LevelTexts;
