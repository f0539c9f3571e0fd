/*
 * Gives the wording of the feast; its hint covers sleeve and shadows.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '鸿门宴：找出10处杀机',
  succesTx: '刘邦：我去趟厕所，你们先吃',
  levelTip: '左边客人的袖子太长了，用力划开它。屏风上的影子和本人一样吗？',
} satisfies LevelTexts;
