/*
 * Plays level 182 from the opening question to the last find, taking screenshots on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.waitFor('窗户蒙版');
  await p.wait(0.6);
  await p.shot('room');
  await p.tap('诡异合照');
  await p.shot('photo');
  await p.tap('恐怖照片');
  await p.drag('皮球', '皮球点');
  await p.tap('照相机');
  await p.wait(2);
  await p.shot('ball');
  await p.tap('拍立得');
  await p.shot('print');
  await p.tap('大拍立得');
  // The ball comes last, after its drag and the waiting above.
  for (const odd of ['隔壁的野人', '灯', '猫眼', '电视雪花', '收音机', '摇椅', '缝纫机', '皮球']) await p.tap(odd);
});
