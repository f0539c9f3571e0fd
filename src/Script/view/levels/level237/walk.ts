/*
 * Plays the level from start to end, taking the plain finds first and then looking through one
 * prop after another before touching the finds of its view.
 */
import { lookThrough, magnify } from '#script/view/kinds/MultiViewFind/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(0.5);
  for (const odd of ['木头假脚', '托儿', '大葱魔杖']) await p.tap(odd);
  await lookThrough(p, '放大镜');
  // Finds under the lens go through magnify, not through a plain tap as in the other views.
  for (const odd of ['全是红桃A', '钢丝', '发条鸽子', '柜门里的眼睛']) await magnify(p, odd);
  await p.shot('frame');
  await lookThrough(p, '照相机');
  await p.shot('camera');
  for (const odd of ['纸片火圈', '拉绳的大叔', '双胞胎替身']) await p.tap(odd);
  await lookThrough(p, '镜子');
  await p.shot('mirror');
  for (const odd of ['排队的兔子', '缩着的腿', '背后的小抄']) await p.tap(odd);
});
