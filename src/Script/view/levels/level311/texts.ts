/*
 * Holds the title, the success line and the tip of level 311.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '让所有人坐上摩托',
  succesTx: '一家人整整齐齐,交警在路口等你',
  levelTip: '先找基座',
} satisfies LevelTexts;
