/*
 * Holds the title, the success line and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '请摆出正确的阵容',
  succesTx: '全员专业对口,就是没人会踢球',
  levelTip: '最下面是守门员，让天天看大门的人来。再看每个位置下面的要求：那是谁的本行？',
} satisfies LevelTexts;
