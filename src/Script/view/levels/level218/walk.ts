/*
 * Finds all ten things, in an order that uncovers the hidden ones first.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // Five answers, then the quilt and the screen, which are none themselves but bring up 被窝零食 and
  // 网页 for the next loop.
  for (const odd of ['纸片老公', '约会排班表', '假发', '前任飞镖靶', '氛围灯', '被子', '屏幕']) await p.tap(odd);
  await p.shot('search');
  for (const odd of ['网页', '被窝零食', '酒王奖杯', '大杠铃']) await p.tap(odd);
  await p.wait(1);
  await p.shot('poems');
  // The tenth answer is kept for last, so that the poems are pictured before the level is won.
  await p.tap('亲手点的菜');
});
