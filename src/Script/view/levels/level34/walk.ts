/*
 * Taps the five images of the upper row, then the quay's.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['假装用功', '白娘子', '发量造假', '主播真身', '猫的野心']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['昨天开业', '老狐狸', '乞丐富翁', '超人奶奶', '和尚偷吃']) await p.tap(odd);
});
