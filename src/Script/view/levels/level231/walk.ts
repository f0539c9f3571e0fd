/*
 * Plays the level from being caught to the finished room, taking pictures on the way. The order
 * matters: the quilt is folded before the dryer comes, and she is dressed before powder and
 * perfume.
 */
import { carry, find, getCaught, tap } from '#script/view/kinds/TidyUp/walk.ts';
import { walk } from '#workbench';
import { wads } from './data.ts';

export default walk(async (p) => {
  await getCaught(p);
  await p.shot('room');
  await carry(p, '偃月刀', '窗户');
  for (const wad of wads) await carry(p, wad, '点火点');
  await find(p, '马桶');
  await p.shot('left');
  // Wiping comes before burning, since the fire puts the rags away.
  await carry(p, '破衣服', '马桶');
  await p.wait(0.4);
  await carry(p, '破衣服', '点火点');

  await tap(p, '被子');
  await p.shot('half');
  await tap(p, '被子');
  await tap(p, '柜子');
  await p.shot('cabinet');
  await carry(p, '干净衣服', '床点');
  await carry(p, '吹风机', '床点');
  await p.wait(0.6);
  await p.shot('drying');
  await carry(p, '粉扑', '床点');
  await carry(p, '香水', '床点');
  await p.wait(0.5);
  await p.shot('scented');
  await p.tap('收拾好了');
});
