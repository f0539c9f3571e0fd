/*
 * Gives the title, winning line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '分析图片找出凶手',
  succesTx: '青天大老爷！,今晚总算能睡了',
  levelTip: '影子是胖是瘦，手里拿着什么？“帽翅”中间为什么透光？蚂蚁最爱什么？',
} satisfies LevelTexts;
