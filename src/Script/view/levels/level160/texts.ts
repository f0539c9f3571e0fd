/*
 * Gives the title, winning line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '分析图片找出凶手',
  succesTx: '大王回宫了！,它决定从此戒玉米',
  levelTip: '从王冠开始，顺着鱼线往上走，交叉的地方不要拐弯。再问问乌龟，看看猫。',
} satisfies LevelTexts;
