/*
 * The wording shown for level 90; the title's 12 equals the number of names walk.ts taps.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12个混进南极的家伙',
  succesTx: '点名完毕：,请各回各家！',
  levelTip: '穿黑白礼服的不一定是企鹅，泡在海里的不一定是海豹。天线和晾衣绳也看看。',
} satisfies LevelTexts;
