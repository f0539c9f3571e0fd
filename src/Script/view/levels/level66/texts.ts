/*
 * Wording for the level; its 10 counts each couple once.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '单身动态里，找10处秀恩爱',
  succesTx: '他说：狗粮管饱,今晚的外卖钱省下了',
  levelTip: '他是一个人，他的影子可不是。隔着两张照片凑成一对的，点一个就算。',
} satisfies LevelTexts;
