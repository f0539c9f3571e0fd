/*
 * Supplies the level's title, success line and tip, type-checked against `LevelTexts`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出假和尚的10个破绽',
  succesTx: '施主，我佛只渡有“元”人',
  levelTip: '向左划开方丈的袈裟。再看看经书的名字和香炉里插的是什么。',
} satisfies LevelTexts;
