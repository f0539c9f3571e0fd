/*
 * Supplies the title, the line on success and the hint of level 49.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '装修验收，找出12处翻车',
  succesTx: '恭喜，两家打通成一家了',
  levelTip: '先点师傅的大锤，再把锤子拖到写着“拆”的墙上。有扇窗户也不太对。',
} satisfies LevelTexts;
