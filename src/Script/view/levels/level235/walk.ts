/*
 * Plays level 235 from being caught once to a tidy room, taking pictures on the way. The order
 * matters where one step opens or hides another.
 */
import { carry, find, getCaught, tap } from '#script/view/kinds/TidyUp/walk.ts';
import { walk } from '#workbench';
import { tufts } from './data.ts';

export default walk(async (p) => {
  await getCaught(p);
  await p.shot('room');
  await find(p, '柜子');
  await p.shot('right');
  // Must come before the tap on the cabinet, since the print goes out of sight with the closed
  // door.
  await carry(p, '浴巾', '手印');
  await p.wait(0.3);
  await tap(p, '柜子');
  await carry(p, '浴巾', '柜子');
  await find(p, '黑丝');
  await p.shot('left');
  await tap(p, '黑丝');
  await carry(p, '袜子', '抽屉');
  await carry(p, '锤子', '床脚');
  await carry(p, '空气清新剂', '床点');
  await p.wait(0.4);
  await p.shot('fresh');

  await carry(p, '肛塞', '窗户');
  for (const thing of ['脱毛膏', '牛仔裤']) await carry(p, thing, '阿牛');
  await carry(p, '黄瓜', '牛嘴');
  // Longer than the two seconds he chews, so the picture shows him after the meal.
  await p.wait(2.6);
  await p.shot('fed');
  await carry(p, '香水', '窗户');
  await find(p, '吸尘器');
  await p.down('吸尘器');
  for (const tuft of tufts) {
    // A tuft too far right is fetched by holding the cleaner at the side until the tuft has come
    // within 200 of the middle.
    if (p.beside(tuft, 0, 0).x > 200) await p.move(p.beside('房间', 335, 0));
    await p.waitFor(() => p.beside(tuft, 0, 0).x <= 200);
    await p.move(p.beside('房间', 0, 0), 0.05);
    await p.move(p.beside(tuft, 20, 190 * p.find('showImg').scale)); // its head hangs below the finger
  }
  await p.up();
  await p.tap('收拾好了');
});
