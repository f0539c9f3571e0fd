/*
 * Solves the level from start to end: first what lies open, then the cloud, the sun, the hat and
 * what they set free.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['香蕉', '香肠', '象棋', '乡里别', '项链', '箱子', '橡皮鸭', '祥云']) await p.tap(odd);
  // The stroke comes after the tap above, since an unfound cloud does not part.
  await p.down('祥云');
  await p.move(p.beside('祥云', 120, 0), 0.8);
  await p.up();
  await p.wait(1);
  await p.drag('太阳', '太阳触发点');
  await p.wait(1.5);
  await p.shot('smoke');
  await p.tap('帽子');
  await p.drag('公鸡', '相机');
  await p.drag('蚌壳', '象拔蚌');
  await p.tap('向日葵');
  await p.wait(1);
  await p.shot('censer');
  await p.tap('香炉');
});
