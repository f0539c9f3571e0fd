import type { LevelTexts } from '#script/data/LevelTexts.ts';

/**
 * The ten in the title is the number of different odd() names in the prefab.
 */
export default {
  levelTitle: '冬泳大赛，找出10个御寒招数',
  succesTx: '比赛结束，水温四十二度',
  levelTip: '真冷的人都在发抖。看看谁的泳帽冒热气，谁的浴巾带插头，谁的皮肤有拉链。',
} satisfies LevelTexts;
