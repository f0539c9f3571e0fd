import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '清官家里，搜12件宝贝',
  succesTx: '两袖确实只有清风,因为实在装不下',
  levelTip: '烟袋能撬地砖，墙上的机关要往右滑两次。点过画再往上滑，书要拖走，老爷的嘴也点一点。',
} satisfies LevelTexts;
