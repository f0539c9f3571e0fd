/*
 * Supplies the title, success line and hint for level 76.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找到12条狼',
  succesTx: '金莲你到底藏在哪？',
  levelTip: '点击角色切换动作',
} satisfies LevelTexts;
