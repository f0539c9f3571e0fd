/*
 * Supplies the title, success message and hint of the weighing level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '称出最轻的字',
  succesTx: '0克0分0烦恼,喜提零蛋一枚',
  levelTip: '羽毛和灰尘再轻，也有点分量。什么数字，轻到什么都没有？',
} satisfies LevelTexts;
