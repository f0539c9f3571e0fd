import type { WordBlocks } from '#script/view/kinds/FitBlocks/WordBlocks.ts';

/** The beasts, and who each of them is at work. */
export const captions = {
  铁公鸡: '老板',
  笑面虎: '人事',
  变色龙: '主管',
  应声虫: '副主管',
  老狐狸: '销售',
  老黄牛: '老员工',
  夜猫子: '程序员',
  替罪羊: '临时工',
  千里马: '已离职',
  单身狗: '我',
};

export const staff: WordBlocks = {
  words: Object.keys(captions),
  board: ['铁公鸡笑夜替', '老黄牛面猫罪', '变应千虎子羊', '色声里老狐狸', '龙虫马单身狗'],
  blocks: ['1.22.3', '11.233', '.44.5.', '6.4.55', '66.77.'],
};
