/*
 * Holds the title, success message and hint shown for the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有父亲线索',
  succesTx: '恭喜过关',
  levelTip: '手里挎着的寻人启事',
} satisfies LevelTexts;
