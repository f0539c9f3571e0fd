/*
 * Holds the level's title, closing words and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '半夜皮影戏，找出10处诡异',
  succesTx: '班主说：台下是谁不要紧,开了嗓就得唱完',
  levelTip: '有一半观众要关了灯才看得见：把灯绳往下拉。再把鬼火拖到左墙的壁灯上。',
} satisfies LevelTexts;
