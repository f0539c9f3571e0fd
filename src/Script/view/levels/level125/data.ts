import type { WordGrid } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

/** What is wrong with six flats, and the seconds in which the agent praises each. */
export const grid: WordGrid = {
  rows: ['子鸽山见门', '笼烂家徒开', '楼尾宁四雨', '鸡犬不壁夜', '屋漏偏逢连'],
  words: { 家徒四壁: 3.3, 开门见山: 2.7, 鸽子笼: 2.6, 鸡犬不宁: 2.7, 烂尾楼: 2.7, 屋漏偏逢连夜雨: 2.7 },
};
export const words = Object.keys(grid.words);
