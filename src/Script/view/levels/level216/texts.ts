/*
 * Holds the level's title, its words of thanks on success and the hint that starts the player off.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮助小姐姐维持体温',
  succesTx: '谢谢你好心人！',
  levelTip: '拖动海边椰树下的石头敲击废船',
} satisfies LevelTexts;
