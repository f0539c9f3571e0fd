/*
 * Supplies the level's wording; the title's twelve matches the odd pictures.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出鹊桥边的12门生意',
  succesTx: '一年见一次,一次穷一年！',
  levelTip: '月亮、流星和银河水都有人卖，连搭桥的喜鹊里也有一只在收钱。',
} satisfies LevelTexts;
