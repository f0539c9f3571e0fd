/*
 * Gives the title, success line and hint, shape-checked by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '本村不许成精，揪出12个',
  succesTx: '道长说：别的都好收,就那小伙非要教我摇花手',
  levelTip: '马屁要连拍三下。戴斗笠的那位，先请他脱帽。',
} satisfies LevelTexts;
