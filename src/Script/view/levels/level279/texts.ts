/*
 * Supplies the title and the hint of the park level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处猫腻，票价砍到0元',
  levelTip: '用拖把擦匾，把大妈拖到小哥的位置。猴子和熊猫都要点两次；先点收费牌，厕所才打得开。别合影！',
} satisfies LevelTexts;
