/*
 * Plays level 228 from being caught to a tidy room and takes pictures on the way. The order obeys
 * the script: the wet quilt is folded twice, the cabinet opened and the quilt stored before the
 * dry one is carried to the bed.
 */
import { carry, find, getCaught } from '#script/view/kinds/TidyUp/walk.ts';
import { walk } from '#workbench';
import { dishes, letters, spots } from './data.ts';

export default walk(async (p) => {
  await getCaught(p);
  await p.shot('room');
  await p.tap('窗户');
  await p.wait(0.3);
  await p.shot('nobody');
  await carry(p, '鞋子', '窗户');
  await p.wait(0.6);
  await p.shot('gone');

  await carry(p, '杯子1', '潘金莲喝酒');
  await p.wait(0.5);
  await p.shot('drunk');
  // The refused cup needs this time to fly back before it can be carried to the stove with the
  // rest.
  await p.wait(0.5);
  for (const dish of dishes.flatMap(({ names }) => names)) await carry(p, dish, '灶台');
  for (const letter of letters) await carry(p, letter, '点火点');
  await p.wait(1.4);
  await p.shot('washed');

  await find(p, '拖把');
  for (const spot of spots) {
    await carry(p, '拖把', spot);
    await p.wait(0.6);
  }
  await find(p, '马桶');
  await p.tap('马桶');
  await p.wait(0.6);
  await p.shot('left');

  await carry(p, '干净衣服', '床点');
  await find(p, '被子');
  await p.tap('被子');
  await p.shot('half');
  await p.tap('被子');
  await find(p, '柜子');
  await p.tap('柜子');
  await p.wait(0.5);
  await p.shot('cabinet');
  await carry(p, '被子', '柜子');
  await p.wait(0.4);
  await p.shot('stored');
  await carry(p, '干净被子', '床点');
  await carry(p, '金簪子', '抽屉');
  await p.wait(0.6);
  await p.shot('tidy');
  await p.tap('收拾好了');
});
