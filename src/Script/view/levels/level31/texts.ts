/*
 * Title, closing line and hint that the level shows.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '根据提示写出正确汉字',
  succesTx: '挖字是这么写的吗？',
  levelTip: '铲子是提手旁，鸭子是“乙”。画得丑没关系，选对就行。',
} satisfies LevelTexts;
