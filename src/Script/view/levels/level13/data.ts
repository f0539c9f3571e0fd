import type { WordGrid } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

/** Eight animals, and the seconds that each has to say about its idiom. */
export const grid: WordGrid = {
  rows: ['落替罪添足', '汤鸡羊蛇画', '守株待井底', '对马兔蛙之', '牛为鹿假虎', '弹琴指狐威'],
  words: {
    画蛇添足: 1.9,
    指鹿为马: 1.7,
    狐假虎威: 2.3,
    对牛弹琴: 2.1,
    守株待兔: 2.2,
    井底之蛙: 2.8,
    落汤鸡: 2,
    替罪羊: 2.5,
  },
};
export const words = Object.keys(grid.words);
