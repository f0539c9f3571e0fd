/*
 * Plays level 225 to its end in the workbench, with pictures of the grey start, the half-way
 * state, the noise and the zombie.
 */
import { dropAll } from '#script/view/kinds/UpColor/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.6);
  await p.shot('grey');
  // 墙墙 has to come before 木棺材, which is refused until the wall stands.
  await dropAll(p, '火灯笼1', '耳对联1', '井井', '墙墙', '木树', '又树', '加十字架', '木棺材');
  await p.wait(1);
  await p.shot('half');
  await dropAll(p, '官棺材', '火灯笼2', '关对联2', '寸树', '木十字架', '女女', '木木乃伊', '月月');
  await p.waitFor('蒙版');
  await p.wait(1.5);
  await p.shot('noise');
  await p.wait(5.5);
  await p.shot('zombie');
});
