import type { IdiomGridData } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

export const grid: IdiomGridData = {
  shuzi: ['饼馅天吞枣', '少掉上囵囫', '粥多僧蒜皮', '梅止鸡毛醋', '望渴添油加'],
  chengyu: ['望梅止渴', '添油加醋', '囫囵吞枣', '鸡毛蒜皮', '僧多粥少', '天上掉馅饼'],
};
