/*
 * Gives the title, winning line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找到出口',
  succesTx: '墓主一路送到门口,太客气了',
  levelTip: '先右、上、左，再贴着左边往上。僵尸出来后别回头，机关旁别久留，出口在右上角。',
} satisfies LevelTexts;
