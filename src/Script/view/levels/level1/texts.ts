/*
 * Gives the level its title, its line of success and its hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '根据上面描述找到对应字',
  succesTx: '八个字谜全猜中,一个口养活了一大家子',
  levelTip: '咬,吵,问,困,吐,叹,囱,圆',
} satisfies LevelTexts;
