import type { WordGrid } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

/** One day’s weather, and the seconds in which she plays each kind down. */
export const grid: WordGrid = {
  rows: ['飞沙走卷龙', '出来石风桑', '边电闪天拿', '西从雷鸣雨', '太阳倾盆大'],
  words: { 桑拿天: 3.1, 飞沙走石: 2.9, 电闪雷鸣: 3.1, 倾盆大雨: 2.6, 龙卷风: 3.4, 太阳从西边出来: 2.8 },
};
export const words = Object.keys(grid.words);
