/*
 * Taps through level 227: first the oddities that can be reached directly, then five more under
 * '放大镜', and last, after the hint has been opened and closed, two others, with pictures taken on
 * the way.
 */
import { lookThrough, magnify } from '#script/view/kinds/MultiViewFind/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.5);
  await p.shot('machine');
  for (const odd of ['封条', '字迹', '手印', '诡异的娃娃', '骷髅爪子', '寻人启事', '没插的插头']) await p.tap(odd);
  await lookThrough(p, '放大镜');
  for (const odd of ['符', '失踪的人', '血手印', '救救我', '破损的娃娃']) await magnify(p, odd);
  await p.shot('frame');
  await p.tap('btnFather/照相机');
  await p.tap('vvsBtn');
  await p.wait(0.3);
  await p.shot('hint');
  await p.tap('daAnCloseBtn');
  for (const odd of ['机顶的老板娘', '排队的顾客']) await p.tap(odd);
});
