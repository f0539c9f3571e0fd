/*
 * Gives level 145 its wording; the hint describes the board's first row and first column, so it
 * must change with them.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拼出九道地方名菜',
  succesTx: '九道菜全上齐了,米饭还没蒸呢',
  levelTip: '菜名横着念或竖着念。头一行是首都的鸭子，头一列是四川的豆腐。',
} satisfies LevelTexts;
