/*
 * Holds the level's title, its winning words and its hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮他们花光一个亿',
  succesTx: '考验通过！,这下得继承一百亿了',
  levelTip: '每样东西都能反复买。\n钱堆拖到他身上，也算一样。\n小心，有的投资会赚钱！',
} satisfies LevelTexts;
