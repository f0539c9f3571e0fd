/*
 * Gives the title, success line and hint, shape-checked by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '福字里找出14个字',
  succesTx: '福气拆开,份份有你',
  levelTip: '点几个笔画，再按“就是这个字”。左边的一竖也能借给右边的“日”。',
} satisfies LevelTexts;
