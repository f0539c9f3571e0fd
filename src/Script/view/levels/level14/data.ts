import type { WordGrid } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

/** Six dishes, and the seconds in which he orders each. */
export const grid: WordGrid = {
  rows: ['饼馅天吞枣', '少掉上囵囫', '粥多僧蒜皮', '梅止鸡毛醋', '望渴添油加'],
  words: { 望梅止渴: 1.8, 添油加醋: 1.7, 囫囵吞枣: 2.1, 鸡毛蒜皮: 1.9, 僧多粥少: 1.9, 天上掉馅饼: 2.3 },
};
export const words = Object.keys(grid.words);
