/*
 * The hint holds because her angry mood marks right answers.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '选出所有正确答案',
  succesTx: '这和我妈说的不一样啊！',
  levelTip: '妈妈越生气，说明你越对',
} satisfies LevelTexts;
