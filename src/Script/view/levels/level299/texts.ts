/*
 * Holds the title, the success line and the hint of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有爱的见证',
  succesTx: '愿每一次出警,都能平安归来',
  quiet: true,
  levelTip: '点击，旁边的兄弟，点击父亲',
} satisfies LevelTexts;
