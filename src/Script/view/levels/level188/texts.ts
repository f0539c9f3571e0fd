import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '山寨动物园，揪出10个冒牌货',
  succesTx: '熊猫说：我真是熊猫,就鞋是租的',
  levelTip: '老虎翘边了，用手指划开它。再看看熊猫的脚，和每个圈里长得不一样的那只。',
} satisfies LevelTexts;
