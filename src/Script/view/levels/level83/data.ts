import type { WordGrid } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

/** Six findings, and the seconds in which the doctor tells each. */
export const grid: WordGrid = {
  rows: ['铁石心胸宰', '毛飞肠有相', '腿软竹成肚', '头骨脑能里', '开大洞撑船'],
  words: { 胸有成竹: 3.2, 脑洞大开: 2.5, 铁石心肠: 2.5, 软骨头: 2.5, 宰相肚里能撑船: 3.2, 飞毛腿: 2.4 },
};
export const words = Object.keys(grid.words);
