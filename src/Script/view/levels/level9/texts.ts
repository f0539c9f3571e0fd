/*
 * Holds the title, tip and closing words; the twenty parcels named there are four dynasties times
 * five words.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '将历史归类到对应朝代',
  succesTx: '二十件快递全部签收,皇上给了五星好评',
  levelTip: '把包裹拖进写着朝代的圆洞里。别被姓骗了：唐伯虎不在唐朝，秦桧也不在秦朝。',
} satisfies LevelTexts;
