import type { WordGrid } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

/** Six sums that are sayings, and the seconds in which the pupil explains each. */
export const grid: WordGrid = {
  rows: ['寸得上七五', '进下八添作', '尺无千一四', '有独方二落', '偶计百丢三'],
  words: { 七上八下: 3.2, 丢三落四: 2.7, 得寸进尺: 2.5, 无独有偶: 2, 千方百计: 2.4, 二一添作五: 2.5 },
};
export const words = Object.keys(grid.words);
