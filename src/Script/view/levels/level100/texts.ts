/*
 * Holds the level's title, success line and tip, which satisfies checks against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '老爷的相好都是谁',
  succesTx: '相好一个没有,私房钱全没了',
  levelTip: '都是东西的古称，点左边听日记。“孔方”是中间有方孔，“无肠公子”横着走，“不夜侯”让人睡不着。',
} satisfies LevelTexts;
