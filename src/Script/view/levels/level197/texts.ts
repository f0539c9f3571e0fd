/*
 * Promises ten fakes and names bamboo ribs and streamers as the marks of a kite.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出天上10个假风筝',
  succesTx: '只要风够大，万物皆可放',
  levelTip: '风筝都有竹骨和飘带。比一比三只老鹰、几个三角和菱形，再看看那两条长串。',
} satisfies LevelTexts;
