/*
 * Holds the level's wording; the tip points to nest, stuffedDrain and platform.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '开学啦，找出10本暑假作业',
  succesTx: '校长：找到就好，每人再发一本',
  levelTip: '看看树上的鸟窝、井盖底下，还有校长的脚下。',
} satisfies LevelTexts;
