import type { WordGrid } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

/** Six stratagems of a village, and the seconds that its people have to say about each. */
export const grid: WordGrid = {
  rows: ['蛇手牵羊梯', '惊顺浑屋抽', '草打水上坐', '抛鱼摸观山', '砖引玉虎斗'],
  words: { 上屋抽梯: 2.7, 坐山观虎斗: 2.9, 顺手牵羊: 2.6, 打草惊蛇: 3.2, 浑水摸鱼: 2.9, 抛砖引玉: 2.4 },
};
export const words = Object.keys(grid.words);
