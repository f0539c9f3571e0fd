/*
 * Supplies the level's wording; satisfies checks it against LevelTexts without widening its type.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '登机前收拾好机舱',
  succesTx: '看着是头等舱,飞不飞得到另说',
  levelTip: '卷纸在醉汉身下：把他往下拉，扔出破窗，再补窗。制服在榴莲底下：大妈吃完换上，再用餐盘盖瘦脸。',
} satisfies LevelTexts;
