/*
 * Plays the level through to its end, taking pictures on the way. The four plain finds come first,
 * then those of the glass, the camera and the mirror. The bag is tapped before them because its
 * bugs stay hidden until it is open.
 */
import { lookThrough, magnify } from '#script/view/kinds/MultiViewFind/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.5);
  await p.shot('dorm');
  await p.tap('书包');
  for (const odd of ['荷叶被子', '蝌蚪全家福', '带蹼的脚印', '一堆恶心的虫子']) await p.tap(odd);
  await lookThrough(p, '放大镜');
  for (const odd of ['蛙卵奶茶', '冬眠假条', '寻母启事']) await magnify(p, odd);
  await p.shot('glass');
  await lookThrough(p, '照相机');
  await p.shot('camera');
  for (const odd of ['长舌头', '窗外的亲戚']) await p.tap(odd);
  await lookThrough(p, '镜子');
  await p.shot('mirror');
  for (const odd of ['蛤蟆真身', '天鹅女神', '老家的井']) await p.tap(odd);
  await p.wait(2.5);
  await p.shot('end');
  await p.tap('nextGameBtn');
});
