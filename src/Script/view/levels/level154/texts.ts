/*
 * Gives the wording of the mirror case; its hint points to the reversed banner.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '分析图片找出凶手',
  succesTx: '镜子不会撒谎！,它只会反着说',
  levelTip: '监控里的“加油”两个字为什么是反的？把号码和挂钟都左右翻过来再看。',
} satisfies LevelTexts;
