/*
 * Holds the level's texts for the player, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

/**
 * The tip names the characters that occur twice in a phrase, as in 糟糕糟糕 and 下班变加班.
 */
export default {
  levelTitle: '根据提示找到对应表情包',
  succesTx: '七个热梗全认得,你平时没少上网吧',
  levelTip: '把画里的东西念出来就是热梗；“糟糕班”三个字可以点两次，放错的字点一下就退回',
} satisfies LevelTexts;
